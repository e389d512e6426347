import {act} from '@testing-library/react';

/**
 * Lets time pass on Jest's fake clock, and renders what has changed. By default, it's long enough for
 * responses without a delay.
 */
export const wait = (milliseconds = 50) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

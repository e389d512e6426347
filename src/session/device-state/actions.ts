import {createAction} from '@reduxjs/toolkit';

export const startPollingDeviceState = createAction('deviceState/START_POLLING');
export const updateDeviceLocation = createAction('deviceState/UPDATE_DEVICE_LCOATION');

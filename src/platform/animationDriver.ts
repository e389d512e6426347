/** Whether animations run outside of the JavaScript thread. Browsers don't support that. */
export const USE_NATIVE_DRIVER = false;

/** Whether animations run outside of the JavaScript thread. A browser has no such driver. */
export const USE_NATIVE_DRIVER = false;

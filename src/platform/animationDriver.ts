/** True if animations run outside of the JavaScript thread, which browsers don't support. */
export const USE_NATIVE_DRIVER = false;

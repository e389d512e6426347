/** On Android, `adb reverse` leads there from emulators and from phones on a cable. */
export const sandboxAddress = 'http://localhost:8080/api/';

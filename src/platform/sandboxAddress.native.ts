/**
 * The sandbox's address on the developer's computer. iOS simulators can use it directly, and Android devices
 * after `adb reverse`.
 */
export const sandboxAddress = 'http://localhost:8080/api/';

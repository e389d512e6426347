/** The computer's address for iOS simulators. Android devices reach it through `adb reverse`. */
export const sandboxAddress = 'http://localhost:8080/api/';

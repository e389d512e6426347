/**
 * The state of the store. Each slice adds its property in the file of its reducer:
 *
 *     declare module '#/core/state' {
 *       interface RootState {auth: AuthState}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}

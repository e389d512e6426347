/**
 * The state tree. Each slice adds its own member where its reducer stands:
 *
 *     declare module '#/core/state' {
 *       interface RootState {auth: AuthState}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}

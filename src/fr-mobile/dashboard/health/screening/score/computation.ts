/** While they are "loading", the scores keep their place unseen. */
export type ComputationStep = 'loading' | 'revealing' | 'done'

export const COMPUTATION_MS = 7200

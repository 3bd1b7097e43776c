/** In the order in which staff can go through them by hand. The names also reach the tracking. */
export const AcuitySetupDistanceAutomaticStep = {
  PutDownDevice: 0,
  MoveBack: 1,
  ManualMoveBack: 2,
  DontMove: 3,
  YouMoved: 4,
  Completed: 5,
} as const
export type AcuitySetupDistanceAutomaticStep =
  (typeof AcuitySetupDistanceAutomaticStep)[keyof typeof AcuitySetupDistanceAutomaticStep]

export const nameOfStep = (step: number) => Object.keys(AcuitySetupDistanceAutomaticStep)[step]

/** How a step's card comes and goes. */
export interface StepProps {
  isLeaving: boolean
  isNext: boolean
}

import { useEndsTest } from '../../recording/useEndsTest'
import { AcuitySetupDistanceAutomaticStep as Step } from '../automaticSteps'
import { DontMove } from './DontMove'
import { MoveBack } from './MoveBack'
import { MoveBackAndStand } from './MoveBackAndStand'
import { PutDownDevice } from './PutDownDevice'
import { YouMoved } from './YouMoved'

interface Props {
  step: Step
  /** The last one that was measured, in millimetres. */
  distance?: number
  onEnter(step: Step): void
  onSwitchToManual(): void
  /** The time to step back without measuring is over. */
  onWaited(distance: number): void
}

/** What the member reads and hears at one step. A step that is left can't act any more. */
export function StepView({ step, distance, onEnter, onSwitchToManual, onWaited }: Props) {
  useEndsTest()
  const measured = { distance: distance ?? 0, onSwitchToManualDistanceSetup: onSwitchToManual }
  switch (step) {
    case Step.PutDownDevice:
      return <PutDownDevice distance={distance} onComplete={() => onEnter(Step.MoveBack)} />
    case Step.MoveBack:
      return <MoveBack {...measured} onComplete={() => onEnter(Step.DontMove)} />
    case Step.DontMove:
      return (
        <DontMove
          {...measured}
          onComplete={() => onEnter(Step.Completed)}
          onFail={() => onEnter(Step.YouMoved)}
        />
      )
    case Step.YouMoved:
      return <YouMoved {...measured} onComplete={() => onEnter(Step.MoveBack)} />
    case Step.ManualMoveBack:
      return <MoveBackAndStand distance={distance ?? 0} onComplete={onWaited} />
    default:
      return null
  }
}

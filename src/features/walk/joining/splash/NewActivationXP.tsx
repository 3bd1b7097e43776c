import { useT } from '../../typed'
import { LaunchPage } from './LaunchPage'
import type { Launch } from './useStart'

/** The second way to join, which goes on to a first challenge and its rewards. */
export function NewActivationXP(launch: Launch) {
  const t = useT()
  return <LaunchPage {...launch} title={t('walkingChallenge:activation.title')} />
}

import { useT } from '../../typed'
import { LaunchPage } from './LaunchPage'
import type { Launch } from './useStart'

/** The first way to join: an avatar, a question, and an invitation for colleagues. */
export function OldActivationXP(launch: Launch) {
  const t = useT()
  return <LaunchPage {...launch} title={t('walkingChallenge:splashScreen.title')} />
}

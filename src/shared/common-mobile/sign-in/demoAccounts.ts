import { useDispatch } from 'react-redux'
import { setting } from '@/platform/settings'
import { useConfig } from '../config/ConfigProvider'
import { getEnv, type Env } from '../config/environments'
import { preferencesActions } from '../store/preferences'
import { useIsWhitelisted } from '../trusted-network/useIsWhitelisted'

const DEMO_MAIL_DOMAIN = setting('DEMO_MAIL_DOMAIN') ?? 'demo.example.test'
const DEMO_ACCOUNT_REGEX = new RegExp(`^.+@(.+-)?${DEMO_MAIL_DOMAIN.replaceAll('.', '\\.')}$`, 'i')

/** Stops a sign-in that was about to go to the wrong environment. */
export class LoginEnvChangedException extends Error {
  name = 'LoginEnvChangedException'
}

/** Demo accounts exist in the demo environment only, and nobody else does. */
export function environmentFor(email: string, current: Env): Env {
  if (DEMO_ACCOUNT_REGEX.test(email)) return 'demo'
  return current === 'demo' ? getEnv() : current
}

/** Gives the check that comes before each sign-in. In the office, staff choose the environment themselves. */
export function useHandlePreLogin() {
  const dispatch = useDispatch()
  const { env, TRUSTED_IPS } = useConfig()
  const isWhitelisted = useIsWhitelisted(TRUSTED_IPS)

  return (email: string) => {
    const next = environmentFor(email, env)
    if (isWhitelisted || next === env) return
    dispatch(preferencesActions.updateEnv(next))
    throw new LoginEnvChangedException(`Env has been ${next === 'demo' ? 'changed' : 'reverted'} to ${next}`)
  }
}

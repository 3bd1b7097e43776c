import { useEffect, useMemo, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { neededContext } from '@/foundation/neededContext'
import { useCountryApp } from '../app/CountryApp'
import { preferencesActions, usePreferencesEnvSelector } from '../store/preferences'
import { withEmulatorHosts, type EnvConfig } from './config'
import { getEnv, isEnvOffered } from './environments'

const [ConfigContext, useConfig] = neededContext<EnvConfig>('useConfig() needs a <ConfigProvider> above it')
export { useConfig }

/** Serves the record of the stored environment. Any that isn't offered becomes the build's own. */
export function ConfigProvider({ children }: { children: ReactNode }) {
  const { environments, getConfig } = useCountryApp()
  const dispatch = useDispatch()
  const stored = usePreferencesEnvSelector()
  const env = environments.includes(stored) && isEnvOffered(stored) ? stored : getEnv()

  useEffect(() => {
    if (stored !== env) dispatch(preferencesActions.updateEnv(env))
  }, [stored, env, dispatch])

  const config = useMemo(() => withEmulatorHosts(getConfig(env)), [getConfig, env])
  return <ConfigContext value={config}>{children}</ConfigContext>
}

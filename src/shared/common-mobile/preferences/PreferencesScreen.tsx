import { useDispatch } from 'react-redux'
import { Button, SelectInput, VStack } from '@/design-system'
import { useCountryApp } from '../app/CountryApp'
import type { ScreenProps } from '../app/feature'
import { envNames } from '../config/environments'
import { landingActions } from '../landing/landingSlice'
import { preferencesActions, usePreferences } from '../store/preferences'
import { useT } from '../typed'
import type { PreferencesRoutes } from './feature'
import { PreferencesPage } from './PreferencesPage'
import {
  CountryPreferenceItem,
  ErrorTestingPreferenceItem,
  ImpersonationPreferenceItem,
  LanguagePreferenceItem,
} from './rows'

// "custom" needs a host, and "test" is for machines.
const OFFERED_ENVS = ['dev', 'stage', 'prod', 'demo'] as const

/** Only some countries have the last one. */
type Routes = PreferencesRoutes & { Impersonate: undefined }

export default function PreferencesScreen({ navigation }: ScreenProps<Routes, 'Preferences'>) {
  const t = useT()
  const dispatch = useDispatch()
  const { env, isDogfoodEnabled } = usePreferences()
  const { environments, store } = useCountryApp()
  const offered = OFFERED_ENVS.filter((name) => environments.includes(name))

  return (
    <PreferencesPage title={t('app:preferences.title')}>
      {isDogfoodEnabled && (
        <CountryPreferenceItem onPress={() => navigation.navigate('CountryPreferences')} />
      )}
      <LanguagePreferenceItem onPress={() => navigation.navigate('LanguagePreferences')} />
      <ErrorTestingPreferenceItem />
      {navigation.getState().routeNames.includes('Impersonate') && (
        <ImpersonationPreferenceItem onPress={() => navigation.navigate('Impersonate')} />
      )}
      <VStack sx={{ marginTop: 16, gap: 24 }}>
        {'landing' in store.reducers && (
          <Button
            variant="secondary"
            size="sm"
            onPress={() => dispatch(landingActions.update({ hasSeenLandingSlideshow: false }))}
          >
            Reset landing slideshow
          </Button>
        )}
        <SelectInput
          label="Backend Endpoint"
          items={offered.map((value) => ({ value, label: envNames[value] }))}
          value={env}
          onChange={(chosen) => dispatch(preferencesActions.updateEnv(chosen))}
        />
      </VStack>
    </PreferencesPage>
  )
}

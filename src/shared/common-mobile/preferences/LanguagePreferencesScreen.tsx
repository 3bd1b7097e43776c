import { LanguageList } from '../language/LanguageList'
import { useT } from '../typed'
import { PreferencesPage } from './PreferencesPage'

export default function LanguagePreferencesScreen() {
  const t = useT()
  return (
    <PreferencesPage title={t('commonMobile:preferences.languagePreferences.title')}>
      <LanguageList />
    </PreferencesPage>
  )
}

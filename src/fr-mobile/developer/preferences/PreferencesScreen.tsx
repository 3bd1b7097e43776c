import { Box, Screen, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { device } from '@/platform/device'
import { isInternalBuild } from '@/platform/settings'
import { CountryPreferenceItem, LanguagePreferenceItem } from '@/shared/common-mobile/preferences/rows'
import { useFrConfig } from '../../config'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../typed'
import { ToolRow, ToolRows } from '../ToolRows'
import { useIsDebugMode } from '../useIsDebugMode'
import { VersionNumber } from '../VersionNumber'
import { EnvSelector } from './EnvSelector'

export default function Preferences({ navigation }: FrScreen<'Preferences'>) {
  const t = useT()
  const contactUs = useContactUs()
  const { APP_CENTER_HOST } = useFrConfig()
  const isDebugMode = useIsDebugMode()
  const portal = `${APP_CENTER_HOST}/${device.os === 'ios' ? 'ios' : 'android'}`
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} title={t('app:preferences.title')} alwaysShowTitle />
      <Screen.KeyboardAwareScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box sx={{ flexGrow: 1, padding: '$px16' }}>
          <ToolRow
            title={t('app:preferencesScreen.contactUs')}
            emoji="⁉️"
            onPress={() => contactUs({ isLoggedOut: true })}
          />
          {isInternalBuild && (
            <ToolRow
              title="Update to the latest app version"
              subtitle="through our App Center portal"
              emoji="🆕"
              onPress={() => void links.openInBrowser(portal)}
            />
          )}
          {isDebugMode && (
            <>
              <CountryPreferenceItem onPress={() => navigation.navigate('CountryPreferences')} />
              {/* The way here stands where everybody else chooses the language. */}
              <LanguagePreferenceItem onPress={() => navigation.navigate('LanguageChoice')} />
              <ToolRows />
              <VStack sx={{ marginTop: '$px24' }}>
                <EnvSelector />
              </VStack>
            </>
          )}
          <Box sx={{ flexGrow: 1, minHeight: '$px24' }} />
          <VersionNumber />
        </Box>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}

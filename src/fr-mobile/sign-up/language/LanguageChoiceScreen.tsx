import { useCurrentUserId } from '@/api-sdk/core'
import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { BottomSheet } from '@/design-system'
import { languageOf, useLanguage } from '@/foundation/texts'
import { Flag } from '@/shared/common-mobile/country/Flag'
import { LanguageList } from '@/shared/common-mobile/language/LanguageList'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../typed'

/** Opens signed out too. */
export default function LanguageChoice({ navigation, route }: FrScreen<'LanguageChoice'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const { superviewId } = usePreferences()
  const updateUser = useUpdateUserMutation()
  const former = useLanguage()

  function finish(locale: string) {
    navigation.goBack()
    const lang = languageOf(locale)
    if (lang === former) return
    trackEvent({ name: 'button_clicked', properties: { name: 'change_language', segment: former } })
    // The insurer writes to members in the language of their app, never in that of staff who view the account.
    if (userId && !superviewId) updateUser.mutate({ userId, data: { lang } })
  }

  const heading = !route.params?.minimalVersion && {
    emojis: ['🗺'],
    title: t('app:languageChoiceModal.expanded.header'),
  }
  return (
    <BottomSheet.View closeButton="close" {...heading}>
      <LanguageList
        decorOf={(language) => <Flag country={language === 'fr' ? 'fr' : 'gb'} size={40} />}
        onChosen={finish}
      />
    </BottomSheet.View>
  )
}

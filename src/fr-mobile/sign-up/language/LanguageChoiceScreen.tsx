import { BottomSheet } from '@/design-system'
import { languageOf, useLanguage } from '@/foundation/texts'
import { Flag } from '@/shared/common-mobile/country/Flag'
import { LanguageList } from '@/shared/common-mobile/language/LanguageList'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../typed'

/** Opens signed out too. */
export default function LanguageChoice({ navigation, route }: FrScreen<'LanguageChoice'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const former = useLanguage()

  function finish(locale: string) {
    navigation.goBack()
    if (languageOf(locale) !== former)
      trackEvent({ name: 'button_clicked', properties: { name: 'change_language', segment: former } })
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

import { ServiceButton } from '@/design-system'
import { parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { links } from '@/platform/links'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrConfig } from '../../../../config'
import { useT } from '../../../../typed'
import { useTrackButton } from '../../../service-buttons/useTrackButton'

const [SUNDAY, SATURDAY] = [0, 6]

/** On weekdays some frames can be tried on at home. */
export function useCanShowTryAtHome() {
  const weekday = parseDate(useToday()).getDay()
  return useFeatureFlags().isEnabled('eyewear_try_at_home') && weekday !== SUNDAY && weekday !== SATURDAY
}

/** The way to the form by which frames are sent home. */
export function TryAtHomeCTA() {
  const t = useT()
  const { EYEWEAR_TRY_AT_HOME_URL } = useFrConfig()
  const canShow = useCanShowTryAtHome()
  const trackPress = useTrackButton({ name: 'eyewear_try_at_home' }, canShow)
  if (!canShow) return null

  function open() {
    trackPress()
    void links.openInBrowser(EYEWEAR_TRY_AT_HOME_URL)
  }
  return (
    <ServiceButton
      icon="LightBulb"
      iconGradient="green-to-blue"
      title={t('eyewear:tryAtHomeCTA.title')}
      subtitle={t('eyewear:tryAtHomeCTA.subtitle')}
      onPress={open}
    />
  )
}

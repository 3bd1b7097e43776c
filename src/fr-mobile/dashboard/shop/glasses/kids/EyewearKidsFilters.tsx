import { EYEWEAR_KID_AGE_TRAITS, type KidAgeTrait } from '@/api-sdk/fr/glasses'
import { TabList } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'

interface Props {
  selectedAgeTrait: KidAgeTrait
  onSetSelectedAgeTrait(age: KidAgeTrait): void
}

/** For whom the glasses are, by age. */
export function EyewearKidsFilters({ selectedAgeTrait, onSetSelectedAgeTrait }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  return (
    <TabList
      variant="secondary"
      aria-label={t('eyewear:kids.ages')}
      items={EYEWEAR_KID_AGE_TRAITS.map((age) => ({ age, title: t(`eyewear:kids.${age}`) }))}
      selectedIndex={EYEWEAR_KID_AGE_TRAITS.indexOf(selectedAgeTrait)}
      onPress={(_, { age }) => {
        trackEvent({ name: 'button_clicked', properties: { name: 'set_kids_age_filter', content: age } })
        onSetSelectedAgeTrait(age)
      }}
    />
  )
}

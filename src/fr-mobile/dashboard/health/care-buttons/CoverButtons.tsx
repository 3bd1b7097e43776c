import { ALTERNATIVE_MEDICINE_COVERAGE_PART } from '@/api-sdk/fr/enums/guarantees'
import { ServiceButton } from '@/design-system'
import { useCoverageAhead } from '../../../policy/useMyCoverage'
import { useFrNavigation, useT } from '../../../typed'
import { useCoverageCategoryListV2 } from '../../coverage/categories/useCoverageCategoryListV2'

/** What the member's plan pays for, by category and by guarantee. */
export const useCover = () => useCoverageCategoryListV2(useCoverageAhead())

interface Props {
  /** Where the button stands: its words differ. */
  texts: 'app:preventionArticleScreen' | 'spaces:space.actions'
  /** Before the cover opens. */
  onPress(): void
}

/** A category of the cover, if the member's plan holds something in it. */
export function CoverageButton({ name, texts, onPress }: Props & { name: string }) {
  const t = useT()
  const { coverageCategories, openCategoryDetail } = useCover()
  const category = coverageCategories.find((one) => one.name === name)
  if (!category) return null

  const open = () => {
    onPress()
    openCategoryDetail(category)
  }
  return (
    <ServiceButton
      icon="HeartCheck"
      iconGradient="blue-to-pink"
      title={
        name === ALTERNATIVE_MEDICINE_COVERAGE_PART
          ? t(`${texts}.alternativeMedicineCTA.title`)
          : t(`${texts}.coverageCTA.title`, { guaranteeTitle: category.title.toLowerCase() })
      }
      onPress={open}
    />
  )
}

/** One guarantee, if the member's plan has it. */
export function GuaranteeButton({ shortCode, texts, onPress }: Props & { shortCode: string }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { healthCoverage, alternativeMedicineGuarantees } = useCover()
  const healthGuarantee = healthCoverage?.renderedGuaranteesV2?.find((one) => one.shortCode === shortCode)
  if (!healthGuarantee) return null

  function open() {
    onPress()
    navigation.navigate('HealthGuaranteeDetailV2', { healthGuarantee, alternativeMedicineGuarantees })
  }
  return (
    <ServiceButton
      emoji={healthGuarantee.emojis[0] ?? '💡'}
      title={t(`${texts}.guaranteeCTA.title`, { guaranteeTitle: healthGuarantee.title.toLowerCase() })}
      onPress={open}
    />
  )
}

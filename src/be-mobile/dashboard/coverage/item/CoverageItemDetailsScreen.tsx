import { useDependentsQuery } from '@/api-sdk/be/family'
import { isSameId } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import type { CoverageItemBlock } from '../catalogue/coverageItem'
import { getCoverageItemBlocks } from '../catalogue/getCoverageItemBlocks'
import { useCatalogueLanguage, useCoverageItem } from '../catalogue/useCoverageItems'
import { CoverageCategoryEnum } from '../categories'
import { CoverNote } from '../delays/CoverNote'
import { isCoverageCategoryConcernedByWaitingPeriod, waitingPeriodKeyOf } from '../delays/delays'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'
import { Footer } from '../Footer'
import { usePersonsCoverage } from '../search/usePersonsCoverage'
import { ContextualCoverage, daysAroundStay } from './ContextualCoverage'
import { CoverageAccordionBlock } from './CoverageAccordionBlock'
import { CoverageLimits } from './CoverageLimits'
import { CoverageParagraphBlock } from './CoverageParagraphBlock'
import { CoveragePsychology } from './CoveragePsychology'
import { CoverageReimbursementFlowBlock } from './CoverageReimbursementFlowBlock'
import { ItemOutsideCover } from './ItemOutsideCover'
import { OpticsLimitsDisclaimer } from './OpticsLimitsDisclaimer'
import { ReimbursementExplanation } from './ReimbursementExplanation'

/** They hold the rates, limits and requests of the present cover, which say nothing about an option. */
const OWN_BLOCKS: CoverageItemBlock['type'][] = [
  'reimbursementExample',
  'limit',
  'reimbursementFlow',
  'psychology',
]

export default function CoverageItemDetailsScreen({ navigation, route }: BeScreen<'CoverageItemDetails'>) {
  const t = useT()
  const language = useCatalogueLanguage()
  const asked = useCoverageItem(route.params.coverageItemId)
  const user = useCurrentUserQuery()
  const beneficiaryId = route.params.beneficiaryId ?? user.data?.id
  const { query: cover, listedItems, queries } = usePersonsCoverage(beneficiaryId, undefined)
  const family = useDependentsQuery({})

  if (!asked)
    return (
      <BeErrorScreen
        message={t('app:coverage.unknownItem')}
        buttonLabel={t('app:coverage.backToSearch')}
        onPress={() => navigation.navigate('CoverageSearch')}
      />
    )
  if (!beneficiaryId || !cover.data || !family.data)
    return <PendingPage queries={[user, cover, family]} mayBeGone />

  const { isOption } = route.params
  const ofCategory = listedItems.filter(({ category }) => category === asked.category)
  // Without dental cover, the words on all dental care stand for those on each kind.
  const item =
    isOption || ofCategory.some(({ id }) => id === asked.id)
      ? asked
      : ofCategory.find(({ id }) => id === 'dental')
  const dependents = family.data
  const person = dependents.find(({ user }) => isSameId(user.id, beneficiaryId))
  if (!item && queries.some(({ data }) => data === undefined)) return <PendingPage queries={queries} />
  if (!item) {
    const covered = asked.id === 'dental' ? ofCategory : []
    return <ItemOutsideCover {...{ item: asked, covered, beneficiaryId, person }} />
  }

  const { id, category, visual, content } = item
  const { before, after } = daysAroundStay(cover.data)
  const blocks = getCoverageItemBlocks(
    item,
    language,
    cover.data.personalContributionInCents ?? 0,
    before,
    after,
  ).filter(({ type }) => !(isOption && OWN_BLOCKS.includes(type)))

  const draw = (block: CoverageItemBlock, key: number) => {
    switch (block.type) {
      case 'paragraph':
        return <CoverageParagraphBlock key={key} block={block} />
      case 'accordion':
        return <CoverageAccordionBlock key={key} block={block} itemId={id} beneficiary={dependents} />
      case 'reimbursementExample':
        return <ReimbursementExplanation key={key} block={block} beneficiaryId={beneficiaryId} />
      case 'limit':
        return <CoverageLimits key={key} block={block} beneficiaryId={beneficiaryId} />
      case 'reimbursementFlow':
        return (
          <CoverageReimbursementFlowBlock
            key={key}
            block={block}
            itemTitle={content.title}
            beneficiaryId={beneficiaryId}
          />
        )
      case 'psychology':
        return <CoveragePsychology key={key} block={block} isOwn={isSameId(beneficiaryId, user.data?.id)} />
      case 'waitingPeriod':
        // A claim shows it. Here the category's notice already stands at the top.
        return null
    }
  }

  return (
    <ScreenContainer title={content.title} titleEmoji={visual}>
      <VStack gap="$px16">
        {!isOption && person && <CoverNote person={person} />}
        {!isOption && (
          <FlexbenOnHoldBanner beneficiaryId={beneficiaryId} i18Key="app:coverage.onHoldBanner" />
        )}
        {!isOption && person && <ContextualCoverage person={person} category={category} />}
        {category === CoverageCategoryEnum.Optics && <OpticsLimitsDisclaimer />}
        {!isOption && isCoverageCategoryConcernedByWaitingPeriod(category) ? (
          <WaitingPeriodBanner beneficiaryId={beneficiaryId} i18Key={waitingPeriodKeyOf(category)} />
        ) : null}
        {blocks.map(draw)}
      </VStack>
      <Footer coverageName={content.title} />
    </ScreenContainer>
  )
}

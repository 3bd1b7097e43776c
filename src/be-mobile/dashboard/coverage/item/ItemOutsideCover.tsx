import type { BeDependent } from '@/api-sdk/be/records/family'
import type { Id } from '@/api-sdk/core'
import { Text, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import type { CoverageItem } from '../catalogue/coverageItem'
import { CoverNote } from '../delays/CoverNote'
import { Footer } from '../Footer'
import { CoverageLine } from '../search/CoverageLine'
import { ContextualCoverage } from './ContextualCoverage'

interface Props {
  item: CoverageItem
  /** What the person is covered for in its place. */
  covered: CoverageItem[]
  beneficiaryId: Id
  person: BeDependent | undefined
}

/** A link can name care that the person's own cover doesn't list. */
export function ItemOutsideCover({ item, covered, beneficiaryId, person }: Props) {
  const t = useT()
  const { title } = item.content
  return (
    <ScreenContainer title={title} titleEmoji={item.visual}>
      <VStack gap="$px12">
        {person && <CoverNote person={person} />}
        <Text color="grey800">
          {t(covered.length ? 'app:coverage.includes' : 'app:coverage.doesNotInclude')}
        </Text>
        {person && <ContextualCoverage person={person} category={item.category} />}
        {covered.map((one) => (
          <CoverageLine key={one.id} item={one} beneficiaryId={beneficiaryId} isOption={false} />
        ))}
      </VStack>
      <Footer coverageName={title} />
    </ScreenContainer>
  )
}

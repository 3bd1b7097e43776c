import { useCurrentUserId } from '@/api-sdk/core'
import { HeadingNext, ListNext, ParagraphNext, VStack } from '@/design-system'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useT } from '../../../typed'

/** Who can join a member's contract. It stands under the prices. */
export function AddBeneficiaryConditions() {
  const t = useT()
  const family = useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId()).data
  const hasPartner = family?.some(({ type }) => type === 'partner')
  return (
    <VStack gap="$px12">
      <HeadingNext level="h2" size="sm">
        {t('onboarding:addBeneficiaryConditions.body.header')}
      </HeadingNext>
      <ParagraphNext size="size16">
        {t('onboarding:addBeneficiaryConditions.body.paragraph.first')}
      </ParagraphNext>
      <ListNext>
        {!hasPartner && (
          <ListNext.Item>{t.rich('onboarding:addBeneficiaryConditions.body.listItem.first')}</ListNext.Item>
        )}
        <ListNext.Item>{t.rich('onboarding:addBeneficiaryConditions.body.listItem.second')}</ListNext.Item>
      </ListNext>
    </VStack>
  )
}

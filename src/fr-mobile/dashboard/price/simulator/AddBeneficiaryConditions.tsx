import { HeadingNext, ListNext, ParagraphNext, VStack } from '@/design-system'
import { useT } from '../../../typed'

/** Who can join a member's contract. It stands under the prices. */
export function AddBeneficiaryConditions() {
  const t = useT()
  return (
    <VStack gap="$px12">
      <HeadingNext level="h2" size="sm">
        {t('onboarding:addBeneficiaryConditions.body.header')}
      </HeadingNext>
      <ParagraphNext size="size16">
        {t('onboarding:addBeneficiaryConditions.body.paragraph.first')}
      </ParagraphNext>
      <ListNext>
        <ListNext.Item>{t.rich('onboarding:addBeneficiaryConditions.body.listItem.first')}</ListNext.Item>
        <ListNext.Item>{t.rich('onboarding:addBeneficiaryConditions.body.listItem.second')}</ListNext.Item>
      </ListNext>
    </VStack>
  )
}

import { useDependentsQuery } from '@/api-sdk/be/family'
import { useSevereIllnessesDeclarationTemplateQuery } from '@/api-sdk/be/severeIllnesses'
import { isSameId } from '@/api-sdk/core'
import { Button, Heading, Text, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useLanguage } from '@/foundation/texts'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useT, type BeScreen } from '../../typed'
import { CoverNote } from '../coverage/delays/CoverNote'
import { FlexbenOnHoldBanner } from '../coverage/delays/FlexbenOnHoldBanner'
import { BlankForm } from './BlankForm'
import { DeclarationCard } from './DeclarationCard'
import { useSendDeclaration } from './useSendDeclaration'

export default function RequestApprovalScreen({ route }: BeScreen<'RequestApproval'>) {
  const { coverageItemTitle, beneficiaryId } = route.params
  const t = useT()
  const { isFetched } = useSevereIllnessesDeclarationTemplateQuery(useLanguage())
  const { localFile, setLocalFile, sendFor } = useSendDeclaration()
  const { data: family } = useDependentsQuery({})
  const { hasDependents, userFirstNames } = useDependentsFirstNames()
  // The cover's pages keep the person who was chosen in their search, and don't name them.
  const firstName = hasDependents && userFirstNames.get(Number(beneficiaryId))

  if (!isFetched) return <LoadingScreenContainer title={coverageItemTitle} />

  const title = t('app:coverage.reimbursementFlow.requestApproval.title')
  const send = (
    <Button size="lg" disabled={!localFile} onPress={() => sendFor(Number(beneficiaryId) || undefined)}>
      {title}
    </Button>
  )
  return (
    <ScreenContainer navProps={{ title: coverageItemTitle }} footerElement={send}>
      <VStack gap="$px16" sx={{ paddingTop: '$px16' }}>
        <Heading variant="sm" marginBottom={0}>
          {title}
        </Heading>
        {firstName ? <Text weight="medium">{t('app:postCare.getReimbursed.for', { firstName })}</Text> : null}
        <CoverNote person={family?.find(({ user }) => isSameId(user.id, beneficiaryId))} />
        {beneficiaryId && (
          <FlexbenOnHoldBanner beneficiaryId={beneficiaryId} i18Key="app:coverage.onHoldBanner" />
        )}
        <Text>{t('app:coverage.reimbursementFlow.requestApproval.paragraph')}</Text>
        <BlankForm />
        <DeclarationCard
          title={t('app:coverage.reimbursementFlow.requestApproval.uploadDeclarationButton.title')}
          localFile={localFile}
          onPick={setLocalFile}
        />
      </VStack>
    </ScreenContainer>
  )
}

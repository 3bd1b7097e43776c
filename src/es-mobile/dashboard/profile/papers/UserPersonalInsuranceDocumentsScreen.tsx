import { ListItem, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useOpen, useT, type EsScreen } from '../../../typed'

const TEXTS = 'app:personalInsuranceDocuments'

export default function UserPersonalInsuranceDocumentsScreen({
  route,
}: EsScreen<'UserPersonalInsuranceDocumentsScreen'>) {
  const t = useT()
  const open = useOpen()
  const { enrollmentId } = route.params
  const papers = [
    ['insuranceCertificate', open('UserInsuranceCertificateDocumentScreen', { enrollmentId })],
    ['IPID', open('UserIPIDDocumentScreen', { enrollmentId })],
    ['generalConditions', open('UserGeneralConditionsDocumentScreen')],
  ] as const
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)}>
      <VStack gap="$px12">
        {papers.map(([name, onPress]) => (
          <ListItem
            key={name}
            title={t(`${TEXTS}.${name}`)}
            subtitle={t(`${TEXTS}.${name}Subtitle`)}
            decorProps={{ type: 'icon', visual: 'Document', variant: 'orange-to-purple', size: 'size32' }}
            onPress={onPress}
          />
        ))}
        {/* An office that asks for more than "is insured" would refuse the one above. */}
        <ChatWithUs variant="list" text={t(`${TEXTS}.otherCertificate`)} />
      </VStack>
    </ScreenContainer>
  )
}

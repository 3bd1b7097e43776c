import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { Button, Screen } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { AttestationFlowCollapsibleExplanationStack } from './AttestationFlowCollapsibleExplanationStack'

export default function SSAttestationUploadScreen({ navigation, route }: FrScreen<'SSAttestationUpload'>) {
  const { insuranceProfileId, firstName } = route.params.beneficiary
  const t = useT()
  const title = t('frShared:teletransmission.uploadAttestation.page.title', { firstName })
  const pick = () =>
    navigation.navigate('UploadDocument', {
      documentType: InsuranceDocumentTypes.Attestation,
      selectedBeneficiaryId: insuranceProfileId,
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          title={title}
          subtitle={t('frShared:teletransmission.uploadAttestation.page.subtitle')}
        />
        <Screen.Wrapper>
          <AttestationFlowCollapsibleExplanationStack />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" onPress={pick}>
          {t('frShared:teletransmission.uploadAttestation.page.cta')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

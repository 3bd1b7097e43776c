import { useRef } from 'react'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLenses'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Button, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../../typed'
import {
  CheckoutChooseLatestPrescriptionAction,
  CheckoutFindOphthalmologistAction,
  CheckoutResetPrescriptionAction,
  CheckoutUploadNewPrescriptionAction,
} from '../../optics/prescription/actions'
import { PrescriptionProblems } from '../../optics/prescription/PrescriptionProblems'
import { mayBeMistyped } from '../../optics/prescription/problems'
import { findLatestPrescription, getPrescriptionValidity } from '../../optics/prescription/rules'
import { useLensCheckout } from './context'

const DOUBLE_PRESS_MS = 500

export default function PrescriptionScreen({ navigation }: FrScreen<'ContactLensCheckoutPrescription'>) {
  const t = useT()
  const user = useCurrentUser()
  const documents = useVisibleInsuranceDocumentsQuery(user.id)
  const orders = useContactLensOrdersQuery()
  const profile = useInsuranceProfileQuery(user.id)
  const { checkout, updateCheckout } = useLensCheckout()
  const { prescriptionId, prescriptionProblems } = checkout

  const validity = getPrescriptionValidity('contactLenses', user.birthDate)
  const answers = [documents, orders, profile]
  const isKnown = answers.every(({ data }) => data !== undefined)
  const latest = findLatestPrescription(documents.data ?? [], {
    type: 'contactLenses',
    insuranceProfileId: profile.data?.id,
    usedIds: orders.data?.map((order) => order.prescriptionId) ?? [],
  })
  // "Use" and "Replace" stand in the same place, so a double press would undo itself.
  const lastChoice = useRef(0)
  function choose(chosen?: number) {
    if (Date.now() - lastChoice.current < DOUBLE_PRESS_MS) return
    lastChoice.current = Date.now()
    updateCheckout({ prescriptionId: chosen, prescriptionContent: undefined, prescriptionProblems: [] })
  }
  const preview = (file: LocalFile) => navigation.navigate('ContactLensCheckoutPrescriptionPreview', { file })
  const openChecker = () => navigation.navigate('ContactLensCheckoutPrescriptionChecker')

  if (!prescriptionId)
    return (
      <StepPage
        title={t('contactLens:checkout.prescription.title')}
        subtitle={t('contactLens:checkout.prescription.subtitle')}
      >
        {!isKnown && <PendingSection queries={answers} />}
        {isKnown && latest && <CheckoutChooseLatestPrescriptionAction onPress={() => choose(latest.id)} />}
        <CheckoutUploadNewPrescriptionAction validity={validity} handleUpload={preview} />
        <CheckoutFindOphthalmologistAction />
      </StepPage>
    )

  const hasProblems = prescriptionProblems.length > 0
  return (
    <StepPage
      title={t('contactLens:checkout.prescription.title')}
      footer={
        (!hasProblems || prescriptionProblems.some(mayBeMistyped)) && (
          <Button size="lg" variant={hasProblems ? 'secondary' : 'primary'} onPress={openChecker}>
            {t(`contactLens:checkout.prescription.${hasProblems ? 'correct' : 'continue'}`)}
          </Button>
        )
      }
    >
      <VStack gap="$px16">
        <PrescriptionProblems
          problems={prescriptionProblems}
          userId={user.id}
          maxAge={validity}
          context="contactLenses"
          onSkip={openChecker}
        />
        <CheckoutResetPrescriptionAction
          prescriptionDocument={documents.data?.find(({ id }) => id === prescriptionId)}
          onPress={() => choose(undefined)}
        />
      </VStack>
    </StepPage>
  )
}

import { useRef, type ReactNode } from 'react'
import { listedSoFar, useCurrentUserId, type QueryResult } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { Text, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import {
  CheckoutChooseLatestPrescriptionAction,
  CheckoutFindOphthalmologistAction,
  CheckoutResetPrescriptionAction,
  CheckoutUploadNewPrescriptionAction,
  ChooseAmongPrescriptions,
} from './actions'
import { findLatestPrescriptions, getPrescriptionValidity, type OpticalProduct } from './rules'

const DOUBLE_PRESS_MS = 500

interface Props {
  type: OpticalProduct
  title: string
  subtitle: string
  header?: ReactNode
  /** Nothing while it isn't known yet. */
  wearer: { birthDate?: string | null; insuranceProfileId?: number } | undefined
  /** What the wearer and the earlier orders are read from. */
  queries: QueryResult<unknown>[]
  /** The papers that earlier orders went by. */
  usedIds?: readonly (number | null | undefined)[]
  /** The paper that is chosen. */
  prescriptionId: number | undefined
  onChoose(prescriptionId: number | undefined): void
  onPreview(file: LocalFile): void
  /** What is wrong with the chosen paper. */
  children: ReactNode
  /** Leads on from the chosen paper. */
  footer: ReactNode
}

/** The step that asks for the prescription: one on file, or a new one. */
export function PrescriptionStep(props: Props) {
  const { type, title, subtitle, header, wearer, prescriptionId, onChoose, onPreview } = props
  const t = useT()
  const navTitle = t('kivoShop:checkout.title')
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const answers = [documents, ...props.queries]
  const isKnown = answers.every(({ data }) => data !== undefined)
  const latest = findLatestPrescriptions(listedSoFar(documents.data), {
    type,
    insuranceProfileId: wearer?.insuranceProfileId,
    usedIds: props.usedIds ?? [],
  })

  const Choice = latest.length > 1 ? ChooseAmongPrescriptions : CheckoutChooseLatestPrescriptionAction

  // "Use" and "Replace" stand in the same place, so a double press would undo itself.
  const lastChoice = useRef(0)
  function choose(chosen?: number) {
    if (Date.now() - lastChoice.current < DOUBLE_PRESS_MS) return
    lastChoice.current = Date.now()
    onChoose(chosen)
  }

  if (prescriptionId)
    return (
      <StepPage {...{ navTitle, title, header }} footer={props.footer}>
        <VStack gap="$px16">
          {props.children}
          <CheckoutResetPrescriptionAction
            prescriptionDocument={documents.data?.find(({ id }) => id === prescriptionId)}
            onPress={() => choose(undefined)}
          />
        </VStack>
      </StepPage>
    )
  return (
    <StepPage {...{ navTitle, title, subtitle, header }}>
      {!isKnown && <PendingSection queries={answers} />}
      {isKnown && latest.length > 1 && <Text>{t('kivoShop:checkout.prescription.several.text')}</Text>}
      {isKnown &&
        latest.map((one) => <Choice key={one.id} prescription={one} onPress={() => choose(one.id)} />)}
      {wearer && (
        <CheckoutUploadNewPrescriptionAction
          validity={getPrescriptionValidity(type, wearer.birthDate ?? null)}
          handleUpload={onPreview}
        />
      )}
      <CheckoutFindOphthalmologistAction />
    </StepPage>
  )
}

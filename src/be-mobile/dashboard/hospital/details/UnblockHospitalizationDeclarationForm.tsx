import { useEffect, useEffectEvent } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import {
  useHospitalizationDeclarationQuery,
  useUnblockHospitalizationDeclarationMutation,
} from '@/api-sdk/be/hospitalizations'
import type { HospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { Button, Heading, showToast, TextArea, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { DONE } from '@/foundation/useSendGuard'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'
import { UploadSlotCard } from '../../documents/queue/UploadSlotCard'
import { useUploadSlots } from '../../documents/queue/useUploadSlots'

interface Props {
  declaration: HospitalizationDeclaration
  /** A refresh can find that the insurer has gone on. What the member is adding then stays until it is sent. */
  isBlocked: boolean
  onOver(): void
}

export function UnblockHospitalizationDeclarationForm({ declaration, isBlocked, onOver }: Props) {
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  const people = useDependentsQuery({ includeAllPolicies: true })
  const patient = people.data?.find(
    ({ insuranceProfile }) => insuranceProfile?.id === declaration.insuranceProfileId,
  )
  const details = useHospitalizationDeclarationQuery(declaration.id)
  const papers = useUploadSlots({
    types: ['medical_report'],
    beneficiaryId: patient?.user.id,
    owner: `stay ${declaration.id}`,
    async isCompleted() {
      const { data } = await details.refetch({ throwOnError: true })
      return data !== undefined && data.status !== 'more_information_required'
    },
  })
  const { mutateAsync: unblock } = useUnblockHospitalizationDeclarationMutation()

  const form = useForm({
    initialValues: { explanation: '' },
    rules: { explanation: (text) => !text.trim() && t('app:hospitalization.unblock.explanationMissing') },
    async onSubmit({ explanation }) {
      const completion = await papers.sendWith((ids) =>
        unblock({
          hospitalizationDeclarationId: declaration.id,
          textualExplanation: explanation.trim(),
          medicalReportId: ids.medical_report,
        }),
      )
      // Either way the declaration has moved on, and this form goes.
      if (completion === 'sent') showToast({ message: t('app:hospitalization.unblock.sent') })
      else
        showToast({
          message: t('app:uploadSlot.settled'),
          action: { label: t('app:contactUs.cta'), onPress: () => displayIntercomComposer(explanation) },
          duration: null,
        })
      return DONE
    },
  })
  const hasAdditions = papers.hasFile || Boolean(form.values.explanation.trim())
  useIsUnfinished(hasAdditions, form)
  const isOver = !isBlocked && (form.isDone || !hasAdditions)
  const close = useEffectEvent(onOver)
  useEffect(() => {
    if (isOver) close()
  }, [isOver])

  return (
    <VStack gap="$px12">
      <Heading variant="sm" marginBottom={0}>
        {t('app:hospitalization.unblock.title')}
      </Heading>
      <TextArea
        {...form.field('explanation')}
        label={t('app:hospitalization.unblock.explanation')}
        minHeight={96}
      />
      {/* Without the patient, a report would be filed under the member. One that waits here can still be removed. */}
      {(patient || papers.hasFile) && (
        <UploadSlotCard
          title={t('app:hospitalization.unblock.report')}
          slot={papers.slots.medical_report}
          isLocked={form.isSending || papers.isUploading}
          onPick={(file) => papers.pick('medical_report', file)}
          onRemove={() => papers.remove('medical_report')}
        />
      )}
      {!people.data && people.isFetched && <IncompleteNotice onRetry={people.refetch} />}
      <SendFailure failure={form.failure}>{t('app:errorGeneric')}</SendFailure>
      <Button
        disabled={papers.hasFile && !patient}
        progress={form.isSending || papers.isUploading}
        success={form.isDone}
        onPress={form.submit}
      >
        {t('app:hospitalization.unblock.send')}
      </Button>
    </VStack>
  )
}

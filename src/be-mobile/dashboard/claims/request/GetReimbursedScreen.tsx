/*
 * Shows a claim before it is sent: notices from the cover, a card for each paper, a comment field
 * behind a feature flag, and the send button. The claim in the context supplies the reason, which
 * decides the slots and several of the notices. The comment lives in this screen and goes to
 * useSendClaim, which gives back the upload state, the message above the button and the flag that
 * opens the success sheet. That upload state also feeds useOnLeave, which guards the chosen files.
 */
import { useState } from 'react'
import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { Button, Text, TextArea, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT, type BeScreen } from '../../../typed'
import { StayAbroadHint } from '../../coverage/travel/StayAbroadHint'
import { useClaim } from '../context'
import { MEDICAL_CARE_IN_HOSPITAL, SPECIALIST_CONSULTATION } from '../reasons/ownReasons'
import { reasonTitle } from '../reasons/reasonTitle'
import { useBeneficiary } from '../useBeneficiary'
import {
  CareOutsideCover,
  CoverageWaitingPeriodBanner,
  DocumentDetailsHelp,
  LinkedCare,
  useSlots,
} from './fromCoverage'
import { GetReimbursedSuccess } from './GetReimbursedSuccess'
import { MedicinesAlert, ReminderForMedicalCareInHospital, ReminderToUploadAllPages } from './notices'
import { SlotCards } from './SlotCards'
import { useOnLeave } from './useOnLeave'
import { useSendClaim } from './useSendClaim'

export default function GetReimbursedScreen({ navigation }: BeScreen<'GetReimbursed'>) {
  const t = useT()
  const { isEnabled } = useFeatureFlags()
  const { claim, chooseReason } = useClaim()
  const { item } = claim
  const { reason } = item
  // The slots follow from the claim's own list of papers and, unless it is a quote, from what the
  // cover's pages add, so another reason may bring other cards.
  const slots = useSlots()
  // Without a loaded person the subtitle and the parts that need one are left out. Sending doesn't
  // depend on it, as the request takes the beneficiary's id from the claim.
  const { beneficiaryId, person, firstName } = useBeneficiary()
  // It is trimmed when sent, and a comment of blanks alone goes as undefined.
  const [comment, setComment] = useState('')
  const { handleGetReimbursed, isUploading, isSent, isKept, message } = useSendClaim(comment)
  // Back moves are caught inside the hook. The returned function is for other presses, here the
  // switch to medical care in hospital: it asks first when there are unsent files, switches at
  // once when there are none, and does nothing during an upload.
  const onLeave = useOnLeave(isUploading, isKept)

  return (
    <ScreenContainer
      title={reasonTitle(reason, t)}
      subtitle={firstName ? t('app:postCare.getReimbursed.for', { firstName }) : undefined}
      footerElement={
        <>
          {/* A toast would lie over the cards that add the papers. */}
          {message && (
            <Text role="alert" size="size14" color="negative700" sx={{ marginBottom: '$px8' }}>
              {message}
            </Text>
          )}
          <Button size="lg" progress={isUploading} onPress={handleGetReimbursed}>
            {t('app:postCare.getReimbursed.send')}
          </Button>
        </>
      }
    >
      <VStack gap="$px12">
        {person && <CareOutsideCover {...{ person, reason }} />}
        <CoverageWaitingPeriodBanner beneficiaryId={beneficiaryId} reason={reason} />
        {reason === 'medicines' && <MedicinesAlert />}
        <SlotCards slots={slots} isUploading={isUploading} />
        <ReminderToUploadAllPages />
        {reason === SPECIALIST_CONSULTATION.reason && (
          <ReminderForMedicalCareInHospital
            onPress={() => onLeave(() => chooseReason(MEDICAL_CARE_IN_HOSPITAL))}
          />
        )}
        {isEnabled(FeatureFlag.ReimbursementRequestCommentFromUser) && (
          <>
            {person && <LinkedCare {...{ person, item }} />}
            <TextArea
              label={t('app:postCare.getReimbursed.comment')}
              value={comment}
              onChange={setComment}
              readOnly={isUploading}
            />
          </>
        )}
        <DocumentDetailsHelp reason={reason} slots={slots.map(({ slot }) => slot)} />
        {reason === 'hospitalization' && <StayAbroadHint />}
      </VStack>
      {/* A hospital's bill may reach the member weeks later, with a transfer form. */}
      {['hospitalization', MEDICAL_CARE_IN_HOSPITAL.reason].includes(reason) && (
        <ContactUsLink
          title={t('app:postCare.hospitalizationReason.unpaid')}
          careContext={{ dependent_id: beneficiaryId }}
        />
      )}
      <GetReimbursedSuccess
        visible={isSent}
        onClose={() => navigation.navigate('Home', { tab: 'documentsJournal' })}
      />
    </ScreenContainer>
  )
}

import { useState } from 'react'
import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { SessionEndedError } from '@/api-sdk/core'
import { ButtonNext, HStack, showToast, Text, TextArea, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { HealthProgramCoachAvatar } from '../../cards/HealthProgramCoachAvatar'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { useProgramTracking } from '../../tracking/useProgramTracking'
import { useT } from '../../typed'
import { HelpAtOnce } from '../HelpAtOnce'
import { useSendMessageToProgramConversation } from '../useSendMessageToProgramConversation'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'

interface Props extends StepProps {
  program: FullHealthProgram
  coach: HealthProgramCoach | undefined
  /** Whether the member agrees to write to the clinic. */
  askConsent(): Promise<boolean>
  onSubmit(): void
  onSkip(): void
  onEmergency(): void
}

const FIELD_HEIGHT = 90

/** After a bad day, a word to who accompanies the member. */
export function HealthProgramPostExerciseTalkToHpBottomSheet(props: Props) {
  const { program, coach, askConsent, onSubmit, onSkip, onEmergency, ...sheet } = props
  const t = useT()
  const format = useFormatProgramString(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const sendMessage = useSendMessageToProgramConversation(program)
  const { guard, ...sending } = useSendGuard()
  const [message, setMessage] = useState('')
  const [isHeldBack, setIsHeldBack] = useState(false)
  useIsUnfinished(message.trim() !== '', sending)
  const flow = program.postExerciseFlow
  const formatted = (template: string | undefined) => (template ? format(template) : '')

  /** It goes on while the next card is shown. The words are kept until they have left. */
  async function deliver(body: string) {
    const failure = await sendMessage({ body }).then(
      () => undefined,
      (error: unknown) => error,
    )
    if (!failure || failure instanceof SessionEndedError) return
    showToast({
      variant: 'negative',
      message: failureText(failure, t('healthProgram:postExercise.talkToHp.notSent')),
      action: {
        label: t('healthProgram:postExercise.talkToHp.sendAgain'),
        onPress: () => void deliver(body),
      },
      // Clear of the next card's buttons, until the member has decided.
      position: 'top',
      duration: null,
    })
  }

  async function send() {
    setIsHeldBack(false)
    if (!(await askConsent())) {
      // Beside the field, since a toast may be telling why the consent wasn't stored.
      setIsHeldBack(true)
      return undefined
    }
    const properties = { name: 'health_program_post_exercise_talk_to_hp' }
    trackProgramEvent({ name: 'button_clicked', properties })
    void deliver(message.trim())
    onSubmit()
    return DONE
  }
  return (
    <HealthProgramPostExerciseBottomSheet
      {...sheet}
      title={formatted(flow?.talkToHpTitle)}
      subtitle={formatted(flow?.talkToHpSubtitle)}
    >
      <VStack gap="$px12">
        <HStack gap="$px8" sx={{ alignItems: 'center' }}>
          <HealthProgramCoachAvatar
            size="size32"
            coach={coach}
            fallbackToSpecialty={program.clinicMedicalAdminSpecialty as MedicalAdminSpecialty}
          />
          <Text weight="medium">
            {coach ? `${coach.firstName} ${coach.lastName}` : formatted(flow?.talkToHpTeamName)}
          </Text>
        </HStack>
        <TextArea
          aria-label={formatted(flow?.talkToHpPlaceholder)}
          placeholder={formatted(flow?.talkToHpPlaceholder)}
          minHeight={FIELD_HEIGHT}
          maxHeight={FIELD_HEIGHT}
          value={message}
          error={isHeldBack ? t('healthProgram:postExercise.talkToHp.notSent') : undefined}
          onChange={setMessage}
        />
        <HelpAtOnce program={program} onPress={onEmergency} />
      </VStack>
      <VStack gap="$px8">
        <ButtonNext disabled={!message.trim()} onPress={() => guard(send)}>
          {coach
            ? t('healthProgram:postExercise.talkToHp.sendToCoach', { coachName: coach.firstName })
            : t('healthProgram:postExercise.talkToHp.sendToTeam')}
        </ButtonNext>
        <ButtonNext size="sm" variant="plain" onPress={onSkip}>
          {t('healthProgram:postExercise.skip')}
        </ButtonNext>
      </VStack>
    </HealthProgramPostExerciseBottomSheet>
  )
}

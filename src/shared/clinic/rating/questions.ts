/*
 * Holds what each survey screen after the satisfaction one shows: a title with either a list of
 * choices or the words of a free text form. The answers are typed through two lookups, from a step
 * to its field in steps and from that field to its type in ChatSurveyData, so a value that the API
 * does not know fails to compile here. The order of the entries decides nothing, since stepAfter
 * chooses the next step. Texts are kept as translation keys, so the table holds no words in any
 * language.
 */
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'
import type { ClinicTextKey } from '../typed'
import type { Step, steps } from './steps'

/**
 * SatisfactionFeedbackScreen is left out because it has no entry in the table below. Every other
 * key of steps is a QuestionStep, so a step added there does not compile until it gets its
 * question here.
 */
export type QuestionStep = Exclude<Step, 'SatisfactionFeedbackScreen'>

/**
 * One answer that can be picked. Value defaults to string, but the table narrows it to the answers
 * of its own step, so 'yes_partly' is accepted under HelpAnswerScreen and refused under
 * ClarityAnswerScreen.
 */
export interface Choice<Value = string> {
  /**
   * Some values also steer the survey: stepAfter compares helpAnswer with 'yes_completely', and
   * efficacyAnswer and alternativeAnswer with 'other', to decide whether a detail screen follows.
   * Renaming one of these means changing it there too.
   */
  value: Value
  /**
   * Not unique across questions, so it cannot stand in for the value: 🙁 goes with 'no' in one
   * question and with 'not_very_clear' in another.
   */
  emoji: string
  /**
   * A key to translate before it is shown. It need not resemble the value: 'on_my_own' has a key
   * that ends in ChoiceOwn.
   */
  label: ClinicTextKey
}

/** A question that is answered in the member's own words. */
export type Detail = Record<'label' | 'placeholder' | 'submit', ClinicTextKey>

/**
 * For HelpAnswerScreen this reads the field 'helpAnswer' from steps and then takes the type of
 * ChatSurveyData['helpAnswer']. NonNullable drops the undefined of an answer not given yet, which
 * could otherwise pass as the value of a choice.
 */
type AnswerOf<Name extends Step> = NonNullable<ChatSurveyData[(typeof steps)[Name]['field']]>
/**
 * A question has either choices or the three texts of a Detail, and nothing marks which, so a
 * reader must test for 'choices' before using it. The type does not tie the second shape to the
 * detail steps; the entries below do that by themselves.
 */
type Question<Value> = { title: ClinicTextKey } & ({ choices: Choice<Value>[] } | Detail)

/**
 * The mapped type asks for one entry per step and checks its choices against that step's field. It
 * does not notice when an answer that the API allows is missing from the choices. A detail step
 * may repeat the title of its question, as help and efficacy do, or bring its own, as alternative
 * and follow-up do.
 */
export const questions: { [Name in QuestionStep]: Question<AnswerOf<Name>> } = {
  HelpAnswerScreen: {
    title: 'medicalChat:survey.help.title',
    choices: [
      { value: 'yes_completely', emoji: '😃', label: 'medicalChat:survey.help.choices.YesCompletely' },
      { value: 'yes_partly', emoji: '🙂', label: 'medicalChat:survey.help.choices.YesPartly' },
      { value: 'no', emoji: '🙁', label: 'medicalChat:survey.help.choices.No' },
    ],
  },
  HelpAnswerDetailScreen: {
    title: 'medicalChat:survey.help.title',
    label: 'medicalChat:survey.help.detail.label',
    placeholder: 'medicalChat:survey.help.detail.placeholder',
    submit: 'medicalChat:survey.help.detail.submit',
  },
  ClarityAnswerScreen: {
    title: 'medicalChat:survey.clarity.title',
    choices: [
      { value: 'not_clear_at_all', emoji: '😠', label: 'medicalChat:survey.clarity.choices.NotClearAtAll' },
      { value: 'not_very_clear', emoji: '🙁', label: 'medicalChat:survey.clarity.choices.NotVeryClear' },
      { value: 'somewhat_clear', emoji: '😃', label: 'medicalChat:survey.clarity.choices.SomewhatClear' },
      { value: 'perfectly_clear', emoji: '🤩', label: 'medicalChat:survey.clarity.choices.PerfectlyClear' },
    ],
  },
  TrustAnswerScreen: {
    title: 'medicalChat:survey.trust.title',
    choices: [
      { value: 'not_trusted_at_all', emoji: '😠', label: 'medicalChat:survey.trust.choices.NotTrustedAtAll' },
      { value: 'not_very_trusted', emoji: '🙁', label: 'medicalChat:survey.trust.choices.NotVeryTrusted' },
      { value: 'somewhat_trusted', emoji: '😃', label: 'medicalChat:survey.trust.choices.SomewhatTrusted' },
      { value: 'perfectly_trusted', emoji: '🤩', label: 'medicalChat:survey.trust.choices.PerfectlyTrusted' },
    ],
  },
  EmpathyAnswerScreen: {
    title: 'medicalChat:survey.empathy.title',
    choices: [
      { value: 'not_heard_at_all', emoji: '😠', label: 'medicalChat:survey.empathy.choices.NotHeardAtAll' },
      { value: 'not_very_heard', emoji: '🙁', label: 'medicalChat:survey.empathy.choices.NotVeryHeard' },
      { value: 'somewhat_heard', emoji: '😃', label: 'medicalChat:survey.empathy.choices.SomewhatHeard' },
      { value: 'perfectly_heard', emoji: '🤩', label: 'medicalChat:survey.empathy.choices.PerfectlyHeard' },
    ],
  },
  EfficacyAnswerScreen: {
    title: 'medicalChat:survey.efficacy.title',
    choices: [
      { value: 'self_monitoring', emoji: '👀', label: 'medicalChat:survey.efficacy.choices.SelfMonitoring' },
      {
        value: 'video_consultation',
        emoji: '📱',
        label: 'medicalChat:survey.efficacy.choices.VideoConsultation',
      },
      {
        value: 'in_person_consultation',
        emoji: '🧑‍⚕️',
        label: 'medicalChat:survey.efficacy.choices.InPersonConsultation',
      },
      {
        value: 'go_to_hospital_or_emergency_call',
        emoji: '🚨',
        label: 'medicalChat:survey.efficacy.choices.GoToHospitalOrEmergencyCall',
      },
      { value: 'nothing', emoji: '😌', label: 'medicalChat:survey.efficacy.choices.Nothing' },
      { value: 'other', emoji: '❔', label: 'medicalChat:survey.efficacy.choices.Other' },
    ],
  },
  EfficacyAnswerDetailScreen: {
    title: 'medicalChat:survey.efficacy.title',
    label: 'medicalChat:survey.efficacy.detail.label',
    placeholder: 'medicalChat:survey.efficacy.detail.placeholder',
    submit: 'medicalChat:survey.efficacy.detail.submit',
  },
  AlternativeAnswerScreen: {
    title: 'medicalChat:survey.alternativeQuestionTitle',
    choices: [
      { value: 'nothing', emoji: '🙅', label: 'medicalChat:survey.alternativeChoiceNothing' },
      { value: 'on_my_own', emoji: '🔍', label: 'medicalChat:survey.alternativeChoiceOwn' },
      { value: 'ask_pharmacy', emoji: '💊', label: 'medicalChat:survey.alternativeChoiceAskPharmacy' },
      { value: 'ask_chatgpt', emoji: '🤖', label: 'medicalChat:survey.alternativeChoiceChatGPT' },
      { value: 'consult_doctor', emoji: '🧑‍⚕️', label: 'medicalChat:survey.alternativeChoiceConsultDoctor' },
      { value: 'teleconsult', emoji: '👩‍💻', label: 'medicalChat:survey.alternativeChoiceTeleconsult' },
      { value: 'emergency_room', emoji: '🚨', label: 'medicalChat:survey.alternativeChoiceEmergencyRoom' },
      { value: 'other', emoji: '❔', label: 'medicalChat:survey.alternativeChoiceAskOther' },
    ],
  },
  AlternativeAnswerDetailScreen: {
    title: 'medicalChat:survey.alternativeFeedbackQuestion',
    label: 'medicalChat:survey.alternativeFeedbackFormLabel',
    placeholder: 'medicalChat:survey.alternativeFeedbackFormPlaceholder',
    submit: 'medicalChat:survey.alternativeFeedbackFormSubmit',
  },
  FollowUpAnswerScreen: {
    title: 'medicalChat:survey.followUpQuestionHelpfulTitle',
    choices: [
      { value: 'helpful_very_much', emoji: '😀', label: 'medicalChat:survey.followUpChoiceHelpfulVeryMuch' },
      { value: 'helpful_partly', emoji: '🙂', label: 'medicalChat:survey.followUpChoiceHelpfulPartly' },
      { value: 'not_helpful_so_much', emoji: '😐', label: 'medicalChat:survey.followUpChoiceHelpfulSoMuch' },
      { value: 'not_helpful_at_all', emoji: '😔', label: 'medicalChat:survey.followUpChoiceHelpfulAtAll' },
    ],
  },
  FollowUpAnswerDetailScreen: {
    title: 'medicalChat:survey.followUpFeedbackQuestion',
    label: 'medicalChat:survey.followUpFeedbackFormLabel',
    placeholder: 'medicalChat:survey.followUpFeedbackFormPlaceholder',
    submit: 'medicalChat:survey.followUpFeedbackFormSubmit',
  },
}

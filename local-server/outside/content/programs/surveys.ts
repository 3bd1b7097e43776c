/*
 * Turns bilingual texts into survey records in the pen's language. A writer bound to one pen fills
 * in the fields that an item usually leaves null, empty or false, and the caller passes only what
 * differs. The standalone survey takes its helpers from that writer and spells out by hand the two
 * kinds that have no helper. Items and answers are tied together by trait names: an answer records
 * a trait, and a later item's condition can refer to it by that name.
 */
import type {
  HealthProgramSurveyChoiceQuestionRecord,
  HealthProgramSurveySliderQuestionRecord,
  HealthProgramTransitionScreenRecord,
  HealthSurvey,
  HealthSurveyItem,
} from '../../../../src/api-sdk/content/surveys'
import type { Pen, Texts } from '../write'

/** The value that an answer records, and its words. */
type Answer = [value: string, title: Texts, emoji?: string]

/**
 * Derives the id from name and value, so the same pair gives the same id wherever it is used:
 * health_worry with sleep becomes "trait-health_worry-sleep". An answer passes its own value,
 * while a question that takes an open or scaled answer names the trait alone.
 */
const trait = (name: string, value = '') => ({ id: `trait-${name}-${value}`, name, value })

/** Writes the items of a survey, each with what most of them leave open. */
export function surveyWriter({ say }: Pen) {
  // The head that question records share. It is spread before an item's own fields, so a later
  // field of the same name wins. The title goes through say here, which means callers hand over
  // the Texts and not a finished string.
  const question = (id: string, title: Texts) => ({
    id,
    title: say(title),
    subtitle: null,
    supertitle: null,
    category: null,
    condition: null,
  })
  // The bare question head is handed out too, because the birthdate and free-text records below
  // are assembled by hand and start from it.
  return {
    question,

    // Answer ids join the question's id and the answer's value, as in "hs-1-worries-sleep", so
    // values must differ within one question. The value "none" is reserved: it marks the answer
    // that says no other applies. What is in more is spread last and replaces defaults whole,
    // without passing through say, so texts given there must already be written in the pen's
    // language.
    choice: (
      id: string,
      title: Texts,
      name: string,
      answers: Answer[],
      more: Partial<HealthProgramSurveyChoiceQuestionRecord> = {},
    ): HealthSurveyItem => ({
      __typename: 'HealthProgramSurveyChoiceQuestionRecord',
      ...question(id, title),
      allowsMultipleAnswers: false,
      displayAsPills: false,
      answers: answers.map(([value, text, emoji]) => ({
        id: `${id}-${value}`,
        emoji: emoji ?? null,
        title: say(text),
        subtitle: null,
        healthTrait: trait(name, value),
        condition: null,
        meansNoAnswersApply: value === 'none',
      })),
      buttonLabel: null,
      ...more,
    }),

    /** From 0 to 10. */
    pain: (
      id: string,
      title: Texts,
      name: string,
      more: Partial<HealthProgramSurveySliderQuestionRecord> = {},
    ): HealthSurveyItem => ({
      __typename: 'HealthProgramSurveySliderQuestionRecord',
      ...question(id, title),
      variant: 'positive-to-negative',
      minimumLabel: say({ fr: 'Aucune', en: 'None' }),
      maximumLabel: say({ fr: 'Insupportable', en: 'Unbearable' }),
      healthTrait: trait(name),
      choices: Array.from({ length: 11 }, (_, level) => ({
        label: String(level),
        value: String(level),
        details: null,
      })),
      buttonLabel: null,
      ...more,
    }),

    // Takes no extra fields, unlike its neighbours. A caller that needs a condition spreads the
    // result and sets the condition after it, as "hs-1-areas" does; set before the spread, it
    // would be overwritten with null.
    backAreas: (id: string, title: Texts, name: string): HealthSurveyItem => ({
      __typename: 'HealthProgramSurveyBackPainLocationQuestionRecord',
      ...question(id, title),
      healthTrait: trait(name),
      buttonLabel: null,
    }),

    // Doesn't start from the question head, since a transition asks nothing and records no trait.
    // Message and button label are Texts and are translated here, but a title or steps passed in
    // more are taken as they are, so the caller must call say on them first.
    transition: (
      id: string,
      message: Texts,
      buttonLabel: Texts,
      more: Partial<HealthProgramTransitionScreenRecord> = {},
    ): HealthSurveyItem => ({
      __typename: 'HealthProgramTransitionScreenRecord',
      id,
      condition: null,
      emoji: null,
      title: null,
      message: say(message),
      steps: [],
      quoteAuthor: null,
      buttonLabel: say(buttonLabel),
      ...more,
    }),
  }
}

/** The surveys that stand alone. This one has an item of every kind. */
export function healthSurveys(pen: Pen): HealthSurvey[] {
  // Needed beside the writer for texts that no helper translates: the survey's own title, the
  // calculation messages, and the fields of hand-written records.
  const { say } = pen
  const { question, choice, pain, backAreas, transition } = surveyWriter(pen)
  // Order matters in the items. The pain slider records pain_now, and the areas question after it
  // has the condition "pain_now > 0", so it has to come later: level 0 fails the condition, level
  // 1 meets it. The opening screen promises five questions, which is the count of items after it,
  // so adding or removing one means changing that text in both languages.
  return [
    {
      id: 'hs-1',
      slug: 'health-survey',
      title: say({ fr: 'Votre santé en bref', en: 'Your health in short' }),
      medicalProfileSourceType: 'health_survey',
      calculation: {
        id: 'hs-1-calculation',
        title: say({ fr: 'Nous lisons vos réponses', en: 'We’re reading your answers' }),
        messages: [
          say({ fr: 'Encore un instant', en: 'One more moment' }),
          say({ fr: 'C’est presque prêt', en: 'Nearly ready' }),
        ],
        animationDurationInSeconds: 4,
      },
      maxElapsedDays: 180,
      items: [
        transition(
          'hs-1-start',
          {
            fr: 'Cinq questions, deux minutes. Vous pouvez revenir en arrière à tout moment.',
            en: 'Five questions, two minutes. You can go back at any time.',
          },
          { fr: 'Commencer', en: 'Start' },
          {
            emoji: '👋',
            title: say({ fr: 'Bonjour {{ name }}', en: 'Hello {{ name }}' }),
            steps: [
              { title: say({ fr: 'Vous répondez', en: 'You answer' }), subtitle: null },
              {
                title: say({ fr: 'Nous vous proposons des contenus', en: 'We suggest contents' }),
                subtitle: say({ fr: 'Choisis pour vous', en: 'Chosen for you' }),
              },
            ],
          },
        ),
        {
          __typename: 'HealthProgramSurveyBirthdateQuestionRecord',
          ...question('hs-1-age', { fr: 'Quelle est votre date de naissance ?', en: 'When were you born?' }),
          minAge: 16,
          maxAge: 110,
          ageInMonths: false,
          healthTrait: trait('age'),
          buttonLabel: null,
        },
        choice(
          'hs-1-worries',
          { fr: 'Qu’est-ce qui vous gêne *en ce moment* ?', en: 'What bothers you *at the moment*?' },
          'health_worry',
          [
            ['sleep', { fr: 'Le sommeil', en: 'Sleep' }, '🌙'],
            ['back', { fr: 'Le dos', en: 'My back' }, '🦴'],
            ['stress', { fr: 'Le stress', en: 'Stress' }, '🤯'],
            ['none', { fr: 'Rien de tout cela', en: 'None of these' }],
          ],
          { allowsMultipleAnswers: true, displayAsPills: true },
        ),
        pain(
          'hs-1-pain',
          { fr: 'À combien estimez-vous votre *douleur* ?', en: 'How strong is your *pain*?' },
          'pain_now',
        ),
        {
          ...backAreas(
            'hs-1-areas',
            { fr: 'Où avez-vous mal ?', en: 'Where does it hurt?' },
            'pain_now_areas',
          ),
          condition: 'pain_now > 0',
        },
        {
          __typename: 'HealthProgramSurveyFreeTextQuestionRecord',
          ...question('hs-1-wish', {
            fr: 'Qu’aimeriez-vous changer en premier ?',
            en: 'What would you like to change first?',
          }),
          placeholder: say({ fr: 'Écrivez quelques mots', en: 'Write a few words' }),
          emptyFreeTextButtonLabel: say({ fr: 'Passer', en: 'Skip' }),
          filledFreeTextButtonLabel: say({ fr: 'Continuer', en: 'Continue' }),
          healthTrait: trait('health_wish'),
          prefilledAnswers: [
            { title: say({ fr: 'Mieux dormir', en: 'Sleep better' }) },
            { title: say({ fr: 'Bouger plus', en: 'Move more' }) },
          ],
        },
      ],
    },
  ]
}

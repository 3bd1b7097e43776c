/*
 * Makes the pieces of a programme's post-exercise and off-boarding flows. Four of them are
 * functions that return an event record, each built on one shared base and marked with its own
 * __typename; the other two are finished objects, written as soon as journeyWriter is called. A
 * programme picks the events it wants, gives them a slug and mostly a progress point, and places
 * them beside the shared texts, as moveBetter does. Several of the texts speak of the back, so
 * they suit a programme about back pain.
 */
import type { Pen, Texts } from '../write'

/** Writes what comes after a day and at a programme's end. */
export function journeyWriter(pen: Pen) {
  const { say } = pen

  // The fields that all four events have in common. progress is copied as it comes, with no check
  // on its form: moveBetter passes '3d' for one event and '50%' for another. The callers spread
  // this result after their __typename and then add fields of their own, such as questions or
  // video.
  const event = (slug: string, progress: string, title: Texts, message: Texts) => ({
    slug,
    progress,
    titleOnProgressPath: null,
    title: say(title),
    message: say(message),
    reminders: [],
  })

  // The as const marks in these objects keep __typename and contentType as exact literals, where
  // they would otherwise widen to string and stop matching the record types.
  return {
    // Question and answer ids are derived from the slug, so two checkups in one programme stay
    // apart as long as their slugs differ. With the slug 'checkup' the ids are 'checkup-effect',
    // 'checkup-pace', 'checkup-good' and 'checkup-fast'. Only the first question is flagged as the
    // effectiveness question, and its answers list is left empty. Its title has the same words as
    // effectivenessQuestion in postExerciseTexts, so a change to one should be made to both.
    checkup: (slug: string, progress: string) => ({
      __typename: 'HealthProgramPostExerciseCheckupEventRecord' as const,
      ...event(
        slug,
        progress,
        { fr: 'Où en êtes-vous ?', en: 'How are you doing?' },
        {
          fr: 'Deux questions, pour que {{ coach_name }} adapte la suite.',
          en: 'Two questions, so that {{ coach_name }} can adapt what follows.',
        },
      ),
      questions: [
        {
          id: `${slug}-effect`,
          title: say({ fr: 'Comment va votre dos ?', en: 'How is your back?' }),
          step: 1,
          freeTextAnswerPlaceholder: null,
          submitCta: null,
          answers: [],
          isEffectivenessQuestion: true,
        },
        {
          id: `${slug}-pace`,
          title: say({ fr: 'Le rythme vous convient-il ?', en: 'Does the pace suit you?' }),
          step: 2,
          freeTextAnswerPlaceholder: say({ fr: 'Un mot à ajouter ?', en: 'Anything to add?' }),
          submitCta: say({ fr: 'Envoyer', en: 'Send' }),
          answers: [
            { id: `${slug}-good`, title: say({ fr: 'Oui', en: 'Yes' }), value: 'good' },
            { id: `${slug}-fast`, title: say({ fr: 'C’est trop', en: 'It’s too much' }), value: 'fast' },
          ],
          isEffectivenessQuestion: false,
        },
      ],
    }),

    // Takes no progress, because its message speaks of having gone all the way: the point is fixed
    // at '100%'.
    reward: (slug: string) => ({
      __typename: 'HealthProgramPostExerciseRewardEventRecord' as const,
      ...event(
        slug,
        '100%',
        { fr: 'Bravo !', en: 'Well done!' },
        { fr: 'Vous êtes allé jusqu’au bout.', en: 'You went all the way.' },
      ),
    }),

    // Adds nothing to the shared base but its __typename; the slug and progress are the caller's.
    // {{ coach_name }} stays in the text as a placeholder here, so the programme needs a coach for
    // the sentence to make sense.
    talk: (slug: string, progress: string) => ({
      __typename: 'HealthProgramPostExerciseTeleconsultationEventRecord' as const,
      ...event(
        slug,
        progress,
        { fr: 'Faisons le point', en: 'Let’s talk it over' },
        {
          fr: 'Quelques mots avec {{ coach_name }}, pour adapter la suite.',
          en: 'A few words with {{ coach_name }}, to adapt what follows.',
        },
      ),
    }),

    // The wording and the film are fixed while progress is free. Since the message says twenty
    // seconds and halfway, the length of 20 and the caller's progress have to agree with it;
    // moveBetter passes '50%'.
    filmEvent: (slug: string, progress: string) => ({
      __typename: 'HealthProgramPostExerciseVideoEventRecord' as const,
      ...event(
        slug,
        progress,
        { fr: 'Un mot de {{ coach_name }}', en: 'A word from {{ coach_name }}' },
        { fr: 'Vingt secondes, à mi-chemin.', en: 'Twenty seconds, halfway.' },
      ),
      video: pen.film('halfway', { fr: 'À mi-chemin', en: 'Halfway' }, 20, 'film', 'back'),
    }),

    postExerciseTexts: {
      effectivenessQuestion: say({ fr: 'Comment va votre dos ?', en: 'How is your back?' }),
      talkToHpTeamName: say({ fr: 'Nos kinésithérapeutes', en: 'Our physiotherapists' }),
      talkToHpTitle: say({ fr: 'Une question après cette journée ?', en: 'A question after today?' }),
      talkToHpSubtitle: say({ fr: 'Nous vous répondons par écrit.', en: 'We’ll answer in writing.' }),
      talkToHpPlaceholder: say({ fr: 'Votre message', en: 'Your message' }),
      reminderTimeTitle: say({ fr: 'À quelle heure vous le rappeler ?', en: 'When shall we remind you?' }),
      reminderTimeSubtitle: say({
        fr: 'Un rappel aide à tenir. Vous pourrez le changer.',
        en: 'A reminder helps you keep going. You can change it later.',
      }),
      enrollmentMessage: say({ fr: 'Votre programme est prêt.', en: 'Your programme is ready.' }),
      bookedEnrollmentMessage: say({
        fr: 'Votre programme est prêt, et votre séance est réservée.',
        en: 'Your programme is ready, and your session is booked.',
      }),
    },

    offBoarding: {
      slides: [
        {
          title: say({ fr: 'Des jours pour vous', en: 'Days for yourself' }),
          emoji: '🗓️',
          contentType: 'total_days' as const,
          metrics: say({ fr: '{{ total_days }} jours', en: '{{ total_days }} days' }),
          funFacts: [
            {
              emoji: '🌱',
              text: say({
                fr: 'Vous avez pris votre temps, et c’est très bien.',
                en: 'You took your time, and that’s just fine.',
              }),
              condition: 'number_days > 10',
            },
            {
              emoji: '🌱',
              text: say({ fr: 'Une habitude commence comme cela.', en: 'This is how a habit begins.' }),
              condition: null,
            },
          ],
        },
        {
          title: say({ fr: 'Du temps bien placé', en: 'Time well spent' }),
          emoji: '⏱️',
          contentType: 'time_spent' as const,
          metrics: say({ fr: '{{ total_minutes }} minutes', en: '{{ total_minutes }} minutes' }),
          funFacts: [],
        },
        {
          title: say({ fr: 'Des exercices à garder', en: 'Exercises to keep' }),
          emoji: '💪',
          contentType: 'number_of_exercises' as const,
          metrics: say({ fr: '{{ total_exercises }} exercices', en: '{{ total_exercises }} exercises' }),
          funFacts: [],
        },
      ],
      effectivenessBeforeTitle: say({ fr: 'Votre dos avant', en: 'Your back before' }),
      effectivenessNowTitle: say({ fr: 'Votre dos maintenant', en: 'Your back now' }),
      rewardType: 'app_icon',
    },
  }
}

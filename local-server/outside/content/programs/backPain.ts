/*
 * Builds the record of the back programme, in which the survey steers the rest. The questions name
 * their answers pain_level and pain_area; conditions further down refer to those names as text, to
 * pick a warning or a group of tasks. Texts, pictures and the film come from the pen, while three
 * writers made from the same pen supply tasks, questions and the steps after an exercise. Since
 * the conditions are strings, the compiler notices no mismatch: a renamed answer has to be changed
 * by hand wherever a condition mentions it.
 */
import type { HealthProgramRecord } from '../../../../src/api-sdk/content/programs'
import type { Pen } from '../write'
import { journeyWriter } from './journey'
import { bare, programWriter, skipDay as skip } from './parts'
import { surveyWriter } from './surveys'

/** Five days with a coach. What the member has answered decides which ones. */
export function backPain(pen: Pen): HealthProgramRecord {
  // Texts with double braces, such as {{ name }}, are ordinary strings here and leave this
  // function with the braces in place. Both languages have to keep the same names inside them.
  const { say, picture } = pen
  // Two of these are functions and two are finished values: noe goes into the list of coaches and
  // reasonsToQuit straight into its field. Reminders and the schedule share the tag comeback, so a
  // new tag has to be given on both sides. The schedule's first entry, for 0 days of inactivity,
  // is the one that uses the reminders of the active task.
  const { task, reminder, noe, reasonsToQuit } = programWriter(pen)
  // The first three make the events after an exercise: a checkup at 50%, a talk at 75% and a
  // reward, which gets no percentage here. The ready texts are spread into that flow before the
  // events, so this programme's own list stands even if the texts were to bring one.
  const { checkup, talk, reward, postExerciseTexts, offBoarding } = journeyWriter(pen)
  // The order of the questions counts. The pain question comes before q-4, whose condition severe
  // is the alias for pain_level >= 9: an answer of 8 does not meet it, 9 does. That warning in
  // turn comes before q-3, which announces that the programme is ready, so a member in strong pain
  // reads it first.
  const { choice, pain, transition } = surveyWriter(pen)
  // The shared defaults come first so that the fields below can replace them. In the tasks, two
  // segments carry conditions on pain_area, and their values must match the answers of q-2 letter
  // for letter. With lower_back the member gets t-1, t-2, t-3, t-5 and t-6, five in all; with
  // neck, t-4 takes the place of t-2 and t-3. The conditions for recommending the programme read
  // back_pain, which this survey does not ask, so that value has to come from elsewhere. Import
  // renames skipDay to skip, which is what allows the short form in the tasks.
  return {
    ...bare,
    id: 'hp-1',
    slug: 'back-pain',
    spaceSlug: 'back-pain',
    title: say({ fr: 'Mon dos', en: 'My back' }),
    fullTitle: say({ fr: 'Soulager son dos', en: 'Relieve your back' }),
    icon: picture('icon-back', 96, 96),
    enrollmentCardCover: picture('back'),
    recommendationConditions: [
      { level: 'high', condition: "back_pain == 'often'" },
      { level: 'low', condition: "back_pain == 'sometimes'" },
    ],
    presentation: {
      id: 'hp-1-presentation',
      title: say({ fr: 'Un dos plus souple en cinq jours', en: 'A more supple back in five days' }),
      video: pen.film(
        'back-pain-presentation',
        { fr: 'Mon dos, en bref', en: 'My back, in short' },
        20,
        'film',
        'back',
      ),
      videoPreviewPicture: picture('cat'),
      testimonial: {
        content: say({
          fr: 'Je le fais le soir, pendant que l’eau des pâtes chauffe.',
          en: 'I do it in the evening, while the pasta water heats up.',
        }),
        author: 'Lucie, 41',
      },
    },
    coaches: [noe],
    bookingConfirmationMessages: [
      {
        message: say({
          fr: 'Bonjour {{ name }}, c’est noté : nous nous parlons le {{ event_date }} à {{ event_time }}.',
          en: 'Hello {{ name }}, that’s settled: we’ll talk on {{ event_date }} at {{ event_time }}.',
        }),
      },
    ],
    programReadyMessages: [
      {
        message: say({
          fr: 'Votre programme est prêt, {{ name }}.',
          en: 'Your programme is ready, {{ name }}.',
        }),
      },
    ],
    promotionalCardTitle: say({
      fr: '{{ name }}, et si on s’occupait de votre dos ?',
      en: '{{ name }}, shall we look after your back?',
    }),
    startCardCoverPicture: picture('back'),
    startCardTitle: say({ fr: 'Dix minutes par jour pour votre dos', en: 'Ten minutes a day for your back' }),
    coachCardTitle: say({
      fr: 'Une question ? Écrivez à {{ coach_name }}',
      en: 'A question? Write to {{ coach_name }}',
    }),
    clinicMedicalAdminSpecialty: 'physiotherapist',
    clinicConversationSpecialty: 'physiotherapy',
    clinicConversationTopic: 'muscle_joint_pain',
    clinicBookingSessionType: 'physiotherapy',
    surveyMedicalProfileSourceType: 'back_pain_program',
    conditionAliases: [{ name: 'severe', condition: 'pain_level >= 9' }],
    iconCode: 'BackPain',
    achievementCode: 'back_pain_completed',

    surveyItems: [
      pain(
        'q-1',
        { fr: 'À combien estimez-vous votre *douleur* ?', en: 'How strong is your *pain*?' },
        'pain_level',
      ),
      choice('q-2', { fr: 'Où avez-vous mal ?', en: 'Where does it hurt?' }, 'pain_area', [
        ['lower_back', { fr: 'Bas du dos', en: 'Lower back' }],
        ['neck', { fr: 'Nuque', en: 'Neck' }],
      ]),
      transition(
        'q-4',
        {
          fr: 'Avant tout exercice, parlez d’une douleur aussi forte à un médecin. Une jambe ou un bras faible ou engourdi, de la fièvre, du mal à uriner ? Appelez le 15 sans attendre.',
          en: 'Before any exercise, talk to a doctor about a pain this strong. A weak or numb leg or arm, a fever, trouble urinating? Call 15 right away.',
        },
        { fr: 'J’ai compris', en: 'I understand' },
        { condition: 'severe', title: say({ fr: 'Votre douleur est forte', en: 'Your pain is strong' }) },
      ),
      transition(
        'q-3',
        {
          fr: 'Merci {{ name }}, votre programme est prêt.',
          en: 'Thank you {{ name }}, your programme is ready.',
        },
        { fr: 'Voir mon programme', en: 'See my programme' },
      ),
    ],
    bookingFlow: {
      title: say({ fr: 'Parlez-en avec {{ coach_name }}', en: 'Talk about it with {{ coach_name }}' }),
      subtitle: say({
        fr: 'Un premier échange en vidéo, pour adapter les exercices à votre dos.',
        en: 'A first video call, to adapt the exercises to your back.',
      }),
      bookingCta: null,
      maxDaysForEnrollmentBooking: 7,
      maxDaysForPostExerciseBooking: 14,
    },

    tasks: [
      task(
        't-1',
        {
          title: { fr: 'Premiers gestes', en: 'First moves' },
          instructions: {
            fr: 'Un tapis, un peu de place, et c’est parti.',
            en: 'A mat, a little room, and off you go.',
          },
          skip,
        },
        ['px-1'],
      ),
      {
        __typename: 'HealthProgramTaskSegmentRecord',
        slug: 'lower-back',
        title: say({ fr: 'Bas du dos', en: 'Lower back' }),
        condition: "pain_area == 'lower_back'",
        tasks: [
          task('t-2', { title: { fr: 'Assouplir', en: 'Loosen up' }, skip }, ['px-1', 'px-2']),
          task('t-3', { title: { fr: 'Relâcher', en: 'Let go' }, skip }, ['b-1']),
        ],
      },
      {
        __typename: 'HealthProgramTaskSegmentRecord',
        slug: 'neck',
        title: say({ fr: 'Nuque', en: 'Neck' }),
        condition: "pain_area == 'neck'",
        tasks: [task('t-4', { title: { fr: 'Dénouer', en: 'Untie the knots' }, skip }, ['px-3'])],
      },
      task(
        't-5',
        {
          title: { fr: 'Comprendre', en: 'Understand' },
          encouragement: { fr: 'Prenez votre temps.', en: 'Take your time.' },
          skip,
        },
        ['a-4'],
      ),
      task('t-6', { title: { fr: 'Faire le point', en: 'Take stock' }, skip }, ['w-1']),
    ],

    notifications: {
      startsOnDay: 1,
      schedule: [
        { daysOfInactivity: 0, usesRemindersFromActiveTask: true, notificationTags: 'comeback' },
        { daysOfInactivity: 1, usesRemindersFromActiveTask: false, notificationTags: 'comeback' },
        { daysOfInactivity: 3, usesRemindersFromActiveTask: false, notificationTags: 'comeback' },
      ],
      reminders: [
        reminder(
          'r-1',
          { fr: 'Jour {{ day }}', en: 'Day {{ day }}' },
          {
            fr: '{{ coach_name }} vous attend pour la suite.',
            en: '{{ coach_name }} is waiting to go on with you.',
          },
          'comeback',
        ),
        reminder(
          'r-2',
          null,
          { fr: 'Cinq minutes pour votre dos ?', en: 'Five minutes for your back?' },
          'comeback',
        ),
      ],
    },
    postExerciseFlow: {
      ...postExerciseTexts,
      events: [checkup('halfway', '50%'), talk('talk', '75%'), reward('finish')],
    },
    offBoardingFlow: offBoarding,
    reasonToQuitGenericFeedbacks: reasonsToQuit,
  }
}

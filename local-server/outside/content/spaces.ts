/*
 * Builds the six health spaces in the pen's language, each as a set of shared defaults overlaid
 * with its own fields. Articles and exercises are made once per call and gathered in one pool,
 * from which a space picks its library by id. Programmes are referred to by slug alone, so their
 * records aren't needed here. Two spaces are open, and the other four are marked as disabled.
 */
import type { RawHealthSpace } from '../../../src/api-sdk/content/spaces'
import { articles } from './articles'
import { exercises } from './exercises'
import { videoExercises } from './programs/exercises'
import type { Pen } from './write'

/**
 * Wraps plain strings in the shape that the specialty and topic fields take: values('psychology',
 * 'general_medicine') gives [{ value: 'psychology' }, { value: 'general_medicine' }]. The order of
 * the arguments is kept, and even a single default is a list of one.
 */
const values = (...all: string[]) => all.map((value) => ({ value }))

/**
 * Each call builds new records, since the texts depend on the languages of the pen. The return
 * type makes the compiler check that defaults and own fields together complete a space.
 */
export function spaces(pen: Pen): RawHealthSpace[] {
  // Destructuring is fine here because the pen's functions are closures and don't rely on this.
  const { say, picture, filterTags } = pen
  const { breathing, meditations, videos } = exercises(pen)
  // The pool that named searches, wider than the one for recommendations: it also holds both sets
  // of videos. Ids should be unique across all the groups, because a lookup returns each record
  // that carries the id.
  const contents = [...articles(pen), ...breathing, ...meditations, ...videos, ...videoExercises(pen)]
  // Returns records in the order of the ids asked for, not in the order of the pool: named('a-4',
  // 'px-1') puts a-4 first. An unknown id adds nothing and raises no error, so a mistyped one just
  // makes the library shorter. The records aren't copied: m-1 is the same object in the sleep,
  // mind and baby spaces.
  const named = (...ids: string[]) => ids.flatMap((id) => contents.filter((one) => one.id === id))

  // Defaults for what a space may leave out. It must be spread first, as a later spread would wipe
  // out the space's own values. Id, slug, title, icon and header are missing on purpose of the
  // type check: as they have no default, a space that forgets one fails to compile if the type
  // requires it. The filter tags are the one list that isn't empty here; the back space replaces
  // them with its own. Lists left at their default are shared between spaces, so treat them as
  // read-only.
  const empty = {
    description: null,
    books: [],
    programs: [],
    contentLibrary: [],
    supportedFilterTags: filterTags('stress', 'sleep'),
    coverageCategory: null,
    clinicCtaTitle: null,
    clinicTriageItems: [],
    disabled: false,
    healthGuaranteeCode: null,
    mapTerm: null,
    memberQuestions: [],
    medicalAdminSpecialties: [],
    medicalConversationSpecialties: [],
    defaultMedicalConversationSpecialty: [],
    defaultMedicalConversationTopic: [],
    medicalWarningMessage: null,
    medicalWarningLink: null,
    medicalWarningConversationSpecialty: null,
    recommendedActions: [],
  } satisfies Partial<RawHealthSpace>

  // Slugs here are also the keys of the recommendations, so change both together. A warning
  // message ends with a question that the link text answers, as in "Has your back hurt for weeks?"
  // and "Talk to a doctor", so the two must be edited as a pair. In the sleep space, the content
  // action is made by mapping over named('m-1'): should that id vanish, the action goes too,
  // instead of holding an undefined content. Its "as const" keeps the type name a literal, which
  // map would otherwise widen to string.
  return [
    {
      ...empty,
      id: 'sp-1',
      slug: 'back-pain',
      title: say({ fr: 'Mal de dos', en: 'Back pain' }),
      description: say({
        fr: 'Comprendre, bouger, se faire aider.',
        en: 'Understand it, move, get help.',
      }),
      icon: picture('icon-back', 96, 96),
      headerBackground: picture('header-back', 780, 400),
      programs: [{ slug: 'back-pain' }, { slug: 'move-better' }],
      contentLibrary: named('a-4', 'px-1'),
      supportedFilterTags: filterTags('back'),
      healthGuaranteeCode: 'ALTERNATIVE_MEDICINE',
      mapTerm: 'Kinésithérapeute',
      memberQuestions: [
        { content: say({ fr: 'Faut-il rester allongé ?', en: 'Should I stay in bed?' }) },
        { content: say({ fr: 'Quel matelas choisir ?', en: 'Which mattress should I choose?' }) },
      ],
      medicalAdminSpecialties: values('physiotherapist'),
      medicalConversationSpecialties: values('physiotherapy'),
      defaultMedicalConversationSpecialty: values('physiotherapy'),
      defaultMedicalConversationTopic: values('muscle_joint_pain'),
      medicalWarningMessage: say({
        fr: 'Une jambe faible ou engourdie, de la fièvre, du mal à uriner ? Appelez le 15 sans attendre. Votre dos vous gêne depuis des semaines ?',
        en: 'A weak or numb leg, a fever, trouble passing urine? Call 15 at once. Has your back hurt for weeks?',
      }),
      medicalWarningLink: say({ fr: 'Parlez-en à un médecin', en: 'Talk to a doctor' }),
      medicalWarningConversationSpecialty: 'general_medicine',
    },
    {
      ...empty,
      id: 'sp-2',
      slug: 'sleep',
      title: say({ fr: 'Sommeil', en: 'Sleep' }),
      description: say({ fr: 'Des nuits plus calmes, pas à pas.', en: 'Calmer nights, step by step.' }),
      icon: picture('icon-sleep', 96, 96),
      headerBackground: picture('header-sleep', 780, 400),
      programs: [{ slug: 'better-sleep' }],
      contentLibrary: named('a-1', 'a-2', 'a-3', 'v-1', 'm-1'),
      coverageCategory: 'alternative_medicine',
      medicalAdminSpecialties: values('psychologist'),
      medicalConversationSpecialties: values('psychology', 'general_medicine'),
      defaultMedicalConversationSpecialty: values('psychology'),
      defaultMedicalConversationTopic: values('sleep'),
      medicalWarningMessage: say({
        fr: 'Vous ronflez, et la journée vous épuise ?',
        en: 'Do you snore, and feel worn out by day?',
      }),
      medicalWarningLink: say({ fr: 'Parlez-en à un médecin', en: 'Talk to a doctor' }),
      medicalWarningConversationSpecialty: 'general_medicine',
      recommendedActions: [
        {
          __typename: 'SpaceRecommendedActionClinicRecord',
          id: 'ra-1',
          title: say({ fr: 'Une question sur vos nuits ?', en: 'A question about your nights?' }),
          description: say({
            fr: 'Nos psychologues vous répondent.',
            en: 'Our psychologists will answer you.',
          }),
          image: null,
          clinicPrefilledText: say({ fr: 'Je dors mal depuis', en: 'I have been sleeping badly since' }),
        },
        ...named('m-1').map((content) => ({
          __typename: 'SpaceRecommendedActionContentRecord' as const,
          content,
          description: say({ fr: 'Douze minutes au calme', en: 'Twelve quiet minutes' }),
        })),
      ],
      books: [
        {
          __typename: 'BookRecord',
          id: 'bk-1',
          title: 'Les nuits claires',
          author: 'Odile Varenne',
          authorImage: picture('odile-varenne', 288, 288),
          coverImage: picture('book', 240, 360),
          description: say({
            fr: 'Une médecin du sommeil raconte quinze nuits de ses patients, et ce qui les a changées.',
            en: 'A sleep doctor tells of fifteen of her patients’ nights, and of what changed them.',
          }),
          purchaseUrl: 'https://books.example.test/nuits',
          review: {
            author: 'Salomé Vidal',
            content: say({ fr: 'Court et concret.', en: 'Short and practical.' }),
          },
        },
      ],
    },
    {
      ...empty,
      id: 'sp-3',
      slug: 'nutrition',
      title: say({ fr: 'Alimentation', en: 'Nutrition' }),
      icon: picture('icon-food', 96, 96),
      headerBackground: picture('header-food', 780, 400),
      medicalAdminSpecialties: values('dietitian'),
      disabled: true,
    },
    {
      ...empty,
      id: 'sp-4',
      slug: 'mind',
      title: say({ fr: 'Bien-être mental', en: 'Mental wellbeing' }),
      description: say({
        fr: 'Souffler, et garder ce qui fait du bien.',
        en: 'Breathe, and keep what does you good.',
      }),
      icon: picture('icon-mind', 96, 96),
      headerBackground: picture('header-mind', 780, 400),
      contentLibrary: named('b-1', 'm-1'),
      medicalAdminSpecialties: values('psychologist'),
      medicalConversationSpecialties: values('psychology'),
      defaultMedicalConversationSpecialty: values('psychology'),
      defaultMedicalConversationTopic: values('stress'),
      disabled: true,
    },
    {
      ...empty,
      id: 'sp-5',
      slug: 'woman',
      title: say({ fr: 'Santé des femmes', en: 'Women’s health' }),
      description: say({ fr: 'Des réponses, à tout âge.', en: 'Answers, at any age.' }),
      icon: picture('icon-woman', 96, 96),
      headerBackground: picture('header-woman', 780, 400),
      contentLibrary: named('b-1'),
      medicalAdminSpecialties: values('kivo_admin'),
      medicalConversationSpecialties: values('gynecology'),
      defaultMedicalConversationSpecialty: values('gynecology'),
      defaultMedicalConversationTopic: values('woman_health'),
      disabled: true,
    },
    {
      ...empty,
      id: 'sp-6',
      slug: 'baby',
      title: say({ fr: 'Bébé', en: 'Baby' }),
      description: say({
        fr: 'Les premières années, plus sereinement.',
        en: 'The first years, with more calm.',
      }),
      icon: picture('icon-baby', 96, 96),
      headerBackground: picture('header-baby', 780, 400),
      programs: [{ slug: 'baby-sleep' }],
      contentLibrary: named('m-1'),
      medicalAdminSpecialties: values('kivo_admin'),
      medicalConversationSpecialties: values('childcare'),
      defaultMedicalConversationSpecialty: values('childcare'),
      defaultMedicalConversationTopic: values('child_care'),
      disabled: true,
    },
  ]
}

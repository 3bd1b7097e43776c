/*
 * Writes, for six health topics, the advice shown after a screening: a colour, a generic
 * recommendation and, for two topics, a programme as well. Advice is first set down as bilingual
 * data, then one shared function turns it into the flat fields of the record in the pen's
 * language. Two thin wrappers add what sets the kinds apart: a content to begin with, or the
 * programme's name, description and cover. Contents are looked up by id among the articles and
 * exercises made with the same pen, so their language matches the advice around them.
 */
import type { PreventionAssessmentRecommendation } from '../../../src/api-sdk/content/prevention'
import { colors } from '../../../src/design-system/tokens/colors'
import { articles } from './articles'
import { exercises } from './exercises'
import type { Pen, Texts } from './write'

/**
 * A tuple, so position decides meaning: icon name first, then the title, then the line under it.
 * The two texts have the same type, so the compiler won't notice if they are swapped.
 */
type Reason = [icon: string, title: Texts, subtitle: Texts]

/**
 * The input of write, with texts still in their languages. Nothing here is translated yet, so a
 * string that already went through say doesn't fit.
 */
interface Advice {
  title: Texts
  /**
   * Shown in the order given, ahead of the team entry that write appends. The list holds only the
   * text reasons; the team entry shouldn't be repeated here.
   */
  reasons: Reason[]
  /**
   * Becomes the three bottomSheet fields of the record: title, description and the words of the
   * button. A programme adds three more bottomSheetContent fields, which come from its own
   * arguments and not from here.
   */
  sheet: { title: Texts; description: Texts; cta: Texts }
}

/** What the lifestyle screening says of a space, besides the space's own fields. */
export function recommendations(pen: Pen) {
  // The three pen functions split the work: say for words, color for each topic's main colour, and
  // picture for a programme's cover.
  const { say, color, picture } = pen
  // Only two of the exercise groups are taken. The video exercises that the spaces also list are
  // left out, so their ids can't be used as a first content below.
  const { breathing, meditations } = exercises(pen)
  // The pool in which space looks up its first content. Whatever a topic begins with must be in
  // one of these three groups.
  const contents = [...articles(pen), ...breathing, ...meditations]
  // The closing entry of each valueProps list. Its type is "hp" where the reasons have "text", and
  // it carries no words or icon of its own. One object is shared by all the recommendations made
  // in a call, so changing it in one place would change it in the others.
  const team = { valuePropType: 'hp', icon: null, title: null, subtitle: null }

  // Flattens one piece of advice into record fields, for both kinds of recommendation. Reasons
  // keep their order and the team entry comes last, so the two reasons of the generic back advice
  // give three valueProps, and the single reason of its programme gives two. Inside the map, title
  // means the reason's title and hides the advice's title of the same name.
  const write = ({ title, reasons, sheet }: Advice) => ({
    title: say(title),
    valueProps: [
      ...reasons.map(([icon, title, subtitle]) => ({
        valuePropType: 'text',
        icon,
        title: say(title),
        subtitle: say(subtitle),
      })),
      team,
    ],
    bottomSheetTitle: say(sheet.title),
    bottomSheetDescription: say(sheet.description),
    bottomSheetCta: say(sheet.cta),
  })

  /** The space alone, which begins with one of its contents. */
  const space = (firstContent: string, advice: Advice) => ({
    ...write(advice),
    action: contents.filter(({ id }) => id === firstContent).map((content) => ({ content })),
  })

  // The counterpart of space for a programme: it has no action, and describes the programme in the
  // bottom sheet instead. The cover is a picture name without its ending, so "back" gives a file
  // called "back.svg" at the pen's default size of 720 by 480.
  const program = (name: Texts, description: Texts, cover: string, advice: Advice) => ({
    ...write(advice),
    bottomSheetContentTitle: say(name),
    bottomSheetContentDescription: say(description),
    bottomSheetContentCoverPicture: picture(cover),
  })

  // The button of all six generic sheets. It stays a Texts value because write translates it along
  // with the rest of the sheet.
  const start: Texts = { fr: 'Commencer', en: 'Start' }
  // The button of the two programme sheets, kept apart from the generic one because it leads to a
  // description of the programme and not straight to a content.
  const seeProgram: Texts = { fr: 'Découvrir le programme', en: 'See the programme' }

  // The keys equal the slugs of the spaces in spaces.ts, so renaming a slug there means renaming
  // the key here; the type accepts any string as a key and won't report a mismatch. Using
  // satisfies checks the fields yet keeps the six exact keys in the inferred type. Topics without
  // a programme say null outright. An id given to space that matches no content raises no error:
  // the filter finds nothing and action becomes an empty list, so check the id when changing a
  // content.
  return {
    'back-pain': {
      mainColor: color(colors.pink500),
      genericPreventionAssessmentRecommendation: space('a-4', {
        title: { fr: 'Prenez soin de votre dos', en: 'Look after your back' },
        reasons: [
          [
            'Books',
            { fr: 'Comprendre ce qui fait mal', en: 'Understand what hurts' },
            { fr: 'En trois minutes de lecture', en: 'In a three-minute read' },
          ],
          [
            'Dumbbells',
            { fr: 'Bouger sans forcer', en: 'Move without strain' },
            { fr: 'Des mouvements simples, en vidéo', en: 'Simple movements, on video' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour soulager votre dos', en: 'To relieve your back' },
          description: {
            fr: 'Vos réponses montrent que votre dos vous gêne. Voici par où commencer.',
            en: 'Your answers show that your back bothers you. Here’s where to start.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: program(
        { fr: 'Mon dos', en: 'My back' },
        { fr: 'Cinq jours, avec un coach', en: 'Five days, with a coach' },
        'back',
        {
          title: { fr: 'Soulagez votre dos en cinq jours', en: 'Relieve your back in five days' },
          reasons: [
            [
              'Dumbbells',
              { fr: 'Dix minutes par jour', en: 'Ten minutes a day' },
              { fr: 'Des mouvements choisis pour vous', en: 'Movements chosen for you' },
            ],
          ],
          sheet: {
            title: { fr: 'Un programme pour votre dos', en: 'A programme for your back' },
            description: {
              fr: 'Vos réponses montrent que votre dos vous gêne souvent. Bouger un peu chaque jour aide.',
              en: 'Your answers show that your back often bothers you. Moving a little every day helps.',
            },
            cta: seeProgram,
          },
        },
      ),
    },
    sleep: {
      mainColor: color(colors.action500),
      genericPreventionAssessmentRecommendation: space('m-1', {
        title: { fr: 'Retrouvez des nuits calmes', en: 'Find calm nights again' },
        reasons: [
          [
            'Lotus',
            { fr: 'Douze minutes au calme', en: 'Twelve quiet minutes' },
            { fr: 'Avant d’aller au lit', en: 'Before you go to bed' },
          ],
          [
            'MoonSleepy',
            { fr: 'Un rythme qui tient', en: 'A rhythm that lasts' },
            { fr: 'Trois courtes leçons', en: 'Three short lessons' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour mieux dormir', en: 'To sleep better' },
          description: {
            fr: 'Vos réponses montrent que vos nuits sont agitées. Commencez par un moment de calme.',
            en: 'Your answers show that your nights are restless. Start with a quiet moment.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: null,
    },
    nutrition: {
      mainColor: color(colors.positive500),
      genericPreventionAssessmentRecommendation: space('a-3', {
        title: { fr: 'Mangez mieux, sans vous priver', en: 'Eat better, without going without' },
        reasons: [
          [
            'Carrot',
            { fr: 'Un petit changement à la fois', en: 'One small change at a time' },
            { fr: 'Des repas simples, de saison', en: 'Simple meals, in season' },
          ],
          [
            'Coffee',
            { fr: 'De l’énergie toute la journée', en: 'Energy all day long' },
            { fr: 'Le bon moment pour chaque chose', en: 'The right time for everything' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour mieux manger', en: 'To eat better' },
          description: {
            fr: 'Vos réponses montrent que vos repas pourraient vous faire plus de bien.',
            en: 'Your answers show that your meals could do you more good.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: null,
    },
    mind: {
      mainColor: color(colors.teal500),
      genericPreventionAssessmentRecommendation: space('m-1', {
        title: { fr: 'Prenez un moment pour vous', en: 'Take a moment for yourself' },
        reasons: [
          [
            'Brain',
            { fr: 'Relâcher la pression', en: 'Let the pressure go' },
            { fr: 'En quelques respirations', en: 'In a few breaths' },
          ],
          [
            'Heart',
            { fr: 'Garder ce qui fait du bien', en: 'Keep what does you good' },
            { fr: 'Une courte pause chaque jour', en: 'A short pause every day' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour votre bien-être mental', en: 'For your mental wellbeing' },
          description: {
            fr: 'Une courte pause aide à garder l’esprit clair, les bons jours comme les autres.',
            en: 'A short pause helps to keep a clear mind, on good days and on others.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: null,
    },
    woman: {
      mainColor: color(colors.pink500),
      genericPreventionAssessmentRecommendation: space('b-1', {
        title: { fr: 'Des réponses à vos questions', en: 'Answers to your questions' },
        reasons: [
          [
            'ChatDots',
            { fr: 'Cycles, contraception, grossesse', en: 'Cycles, contraception, pregnancy' },
            { fr: 'Aucune question n’est de trop', en: 'No question is too small' },
          ],
          [
            'Lock',
            { fr: 'Entre vous et l’équipe médicale', en: 'Between you and the medical team' },
            { fr: 'Vos messages sont chiffrés', en: 'Your messages are encrypted' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour votre santé de femme', en: 'For your health as a woman' },
          description: {
            fr: 'Vos réponses montrent que vous vous posez des questions. Voici par où commencer.',
            en: 'Your answers show that you have questions. Here’s where to start.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: null,
    },
    baby: {
      mainColor: color(colors.warning500),
      genericPreventionAssessmentRecommendation: space('m-1', {
        title: { fr: 'Vivez mieux les premières années', en: 'Enjoy the first years more' },
        reasons: [
          [
            'BabyBottle',
            { fr: 'Repas, sommeil, développement', en: 'Meals, sleep, development' },
            { fr: 'Des repères pour chaque âge', en: 'What to expect at each age' },
          ],
          [
            'Heart',
            { fr: 'Du temps pour vous aussi', en: 'Time for you too' },
            { fr: 'De courtes pauses entre deux siestes', en: 'Short breaks between two naps' },
          ],
        ],
        sheet: {
          title: { fr: 'Pour vous et votre enfant', en: 'For you and your child' },
          description: {
            fr: 'Vos réponses montrent que la vie avec un petit enfant vous pose des questions.',
            en: 'Your answers show that life with a small child raises questions.',
          },
          cta: start,
        },
      }),
      programPreventionAssessmentRecommendation: program(
        { fr: 'Les nuits de bébé', en: 'Baby’s nights' },
        { fr: 'Deux soirs, pas à pas', en: 'Two evenings, step by step' },
        'night',
        {
          title: { fr: 'Aidez votre enfant à mieux dormir', en: 'Help your child sleep better' },
          reasons: [
            [
              'MoonSleepy',
              { fr: 'Deux soirs pour commencer', en: 'Two evenings to start with' },
              { fr: 'Un rituel calme, à votre rythme', en: 'A quiet routine, at your own pace' },
            ],
          ],
          sheet: {
            title: { fr: 'Un programme pour ses nuits', en: 'A programme for calmer nights' },
            description: {
              fr: 'Vos réponses montrent que le sommeil de votre enfant vous préoccupe.',
              en: 'Your answers show that your child’s sleep is on your mind.',
            },
            cta: seeProgram,
          },
        },
      ),
    },
  } satisfies Record<string, Partial<PreventionAssessmentRecommendation>>
}

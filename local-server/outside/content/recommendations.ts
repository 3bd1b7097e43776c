import type { PreventionAssessmentRecommendation } from '../../../src/api-sdk/content/prevention'
import { colors } from '../../../src/design-system/tokens/colors'
import { exercises } from './exercises'
import type { Pen, Texts } from './write'

/** What the lifestyle screening says of a space, besides the space's own fields. */
export function recommendations(pen: Pen) {
  const { say, color, picture } = pen
  const reason = (icon: string, title: Texts, subtitle: Texts) => ({
    valuePropType: 'text',
    icon,
    title: say(title),
    subtitle: say(subtitle),
  })
  const team = { valuePropType: 'hp', icon: null, title: null, subtitle: null }

  return {
    'back-pain': {
      mainColor: color(colors.pink500),
      genericPreventionAssessmentRecommendation: null,
      programPreventionAssessmentRecommendation: {
        title: say({ fr: 'Soulagez votre dos en cinq jours', en: 'Relieve your back in five days' }),
        valueProps: [
          reason(
            'Dumbbells',
            { fr: 'Dix minutes par jour', en: 'Ten minutes a day' },
            { fr: 'Des mouvements choisis pour vous', en: 'Movements chosen for you' },
          ),
          team,
        ],
        bottomSheetTitle: say({ fr: 'Un programme pour votre dos', en: 'A programme for your back' }),
        bottomSheetDescription: say({
          fr: 'Vos réponses montrent que votre dos vous gêne souvent. Bouger un peu chaque jour aide.',
          en: 'Your answers show that your back often bothers you. Moving a little every day helps.',
        }),
        bottomSheetCta: say({ fr: 'Découvrir le programme', en: 'See the programme' }),
        bottomSheetContentTitle: say({ fr: 'Mon dos', en: 'My back' }),
        bottomSheetContentDescription: say({
          fr: 'Cinq jours, avec un coach',
          en: 'Five days, with a coach',
        }),
        bottomSheetContentCoverPicture: picture('back'),
      },
    },
    sleep: {
      mainColor: color(colors.action500),
      genericPreventionAssessmentRecommendation: {
        title: say({ fr: 'Retrouvez des nuits calmes', en: 'Find calm nights again' }),
        valueProps: [
          reason(
            'Lotus',
            { fr: 'Douze minutes au calme', en: 'Twelve quiet minutes' },
            { fr: 'Avant d’aller au lit', en: 'Before you go to bed' },
          ),
          team,
        ],
        action: exercises(pen)
          .meditations.slice(0, 1)
          .map((content) => ({ content })),
        bottomSheetTitle: say({ fr: 'Pour mieux dormir', en: 'To sleep better' }),
        bottomSheetDescription: say({
          fr: 'Vos réponses montrent que vos nuits sont agitées. Commencez par un moment de calme.',
          en: 'Your answers show that your nights are restless. Start with a quiet moment.',
        }),
        bottomSheetCta: say({ fr: 'Commencer', en: 'Start' }),
      },
      programPreventionAssessmentRecommendation: null,
    },
  } satisfies Record<string, Partial<PreventionAssessmentRecommendation>>
}

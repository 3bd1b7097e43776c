/*
 * Builds the record of the sleep programme for parents from the pen it is given. The pen supplies
 * texts in two languages, pictures and the film; the writers made from that same pen shape the
 * tasks and the survey question. The result is plain data: one question with two answers, then two
 * tasks in order, neither of which names a condition here.
 */
import type { HealthProgramRecord } from '../../../../src/api-sdk/content/programs'
import type { Pen } from '../write'
import { bare, programWriter } from './parts'
import { surveyWriter } from './surveys'

/** Two evenings for the parents of a small child. */
export function babySleep(pen: Pen): HealthProgramRecord {
  // Both are called on their own afterwards, without the pen in front, so they must not depend on
  // this.
  const { say, picture } = pen
  // The writer gets the same pen as the rest.
  const { task } = programWriter(pen)
  // The spread of bare has to stay first: the fields below it replace any of the same name, and
  // placed last it would overwrite them instead.
  return {
    ...bare,
    id: 'hp-4',
    slug: 'baby-sleep',
    spaceSlug: 'baby',
    title: say({ fr: 'Les nuits de bébé', en: 'Baby’s nights' }),
    fullTitle: say({ fr: 'Aider votre enfant à mieux dormir', en: 'Help your child sleep better' }),
    icon: picture('icon-baby', 96, 96),
    presentation: {
      id: 'hp-4-presentation',
      title: say({ fr: 'Des nuits plus calmes, en deux soirs', en: 'Calmer nights, in two evenings' }),
      video: pen.film(
        'baby-sleep-presentation',
        { fr: 'Les nuits de bébé, en bref', en: 'Baby’s nights, in short' },
        20,
        'film',
        'sleep',
      ),
      videoPreviewPicture: picture('night'),
      testimonial: {
        content: say({
          fr: 'Nous éteignons tout à vingt heures, et il le sait.',
          en: 'We turn everything off at eight, and he knows it.',
        }),
        author: 'Karim, 34',
      },
    },
    promotionalCardTitle: say({ fr: 'Des nuits plus calmes à la maison', en: 'Calmer nights at home' }),
    startCardCoverPicture: picture('night'),
    startCardTitle: say({ fr: 'Un rituel pour le soir', en: 'A routine for the evening' }),
    clinicMedicalAdminSpecialty: 'kivo_admin',
    clinicConversationSpecialty: 'childcare',
    clinicConversationTopic: 'child_care',
    surveyMedicalProfileSourceType: 'baby_sleep_program',
    surveyItems: [
      surveyWriter(pen).choice(
        'q-41',
        { fr: 'Combien de fois par nuit vous levez-vous ?', en: 'How many times a night do you get up?' },
        'baby_night_wakings',
        [
          ['1', { fr: 'Une ou deux', en: 'Once or twice' }],
          ['3', { fr: 'Trois ou plus', en: 'Three times or more' }],
        ],
      ),
    ],
    tasks: [
      task('t-41', { title: { fr: 'Ralentir ensemble', en: 'Slow down together' } }, ['m-1']),
      task('t-42', { title: { fr: 'Souffler un peu', en: 'Catch your breath' } }, ['b-2']),
    ],
  }
}

/*
 * Answers with the sample cover of the signed-in member, written in Spanish or English. The
 * content is built anew for each request: `say` picks one of two texts, and `paysBack` decides
 * whether care outside the network is described. Categories point to topics by id, and each topic
 * holds the situations with their limits. So a request goes from the member's contract and the
 * query's language to one finished tree.
 */
import { z } from 'zod'
import type { CoverageContent } from '../../src/api-sdk/es/coverage'
import { answer, checked } from '../http'
import type { Area } from '../world'
import { esFamilies } from './families'

/**
 * The language is required and other query keys are refused.
 */
const question = z.strictObject({ lang: z.enum(['es', 'en']) })

/** Who has no reimbursements, as `paysBack` says, reads of the network alone. */
function sampleContent(say: (es: string, en: string) => string, paysBack: boolean): CoverageContent {
  // Pediatrics, the three places and physiotherapy share this object, and the terms outside the
  // network start from it, so a change here reaches them all.
  const inTheNetwork = { reimbursement: 100, limit: -1, limitUnit: 'year', prescriptionRequired: true }
  // Keeps the yearly unit and the prescription rule of the terms above, and replaces the
  // reimbursement with 80 and the limit with 300. Only physiotherapy uses it, and only when
  // `paysBack` is true.
  const outsideTheNetwork = {
    title: say('Fuera del cuadro', 'Outside'),
    limits: {
      ...inTheNetwork,
      reimbursement: 80,
      limit: 300,
      sharedInfo: say('Compartido con nutrición.', 'Shared with nutrition.'),
    },
    reimbursementProcedure: say('<p>Paga y envíanos la factura.</p>', '<p>Pay and send us the invoice.</p>'),
  }
  // Each place is used twice below, as a category and as the single topic of that category, so its
  // id has to be unique among both. The dentist becomes category 'dental' with `topicIds` of
  // ['dental'], and topic 'dental' with one situation. That situation takes the subtitle as its
  // title, and the topic itself carries no subtitle.
  const places = [
    {
      id: 'dental',
      emoji: '🦷',
      title: say('Dentista', 'Dentist'),
      subtitle: say('Revisiones y limpiezas', 'Check-ups and cleaning'),
      search: say('dientes muela caries', 'teeth cavity'),
    },
    {
      id: 'optics',
      emoji: '👓',
      title: say('Óptica', 'Optician'),
      subtitle: say('Gafas y lentillas', 'Glasses and contact lenses'),
      search: say('gafas lentillas vista', 'glasses contact lenses eyes'),
    },
    {
      id: 'hospital',
      emoji: '🏥',
      title: say('Hospital', 'Hospital'),
      subtitle: say('Ingresos y urgencias', 'Stays and emergencies'),
      search: say('ingreso cirugía urgencias', 'stay surgery emergency'),
    },
  ]
  // Every id in `topicIds` needs a topic with that id in the second list. The ids of the two lists
  // may differ: category 'mental_health' leads to topic 'psychology', and 'travel' to
  // 'travel_assistance'. Physiotherapy has one situation for a member without reimbursements and
  // two for the others. Psychology states its limits in full, because it counts sessions and needs
  // no prescription.
  return {
    categories: [
      {
        id: 'specialists',
        title: say('Especialistas', 'Specialists'),
        subtitle: say('Consultas', 'Visits'),
        emoji: '🩺',
        popular: true,
        standalone: false,
        topicIds: ['dermatology', 'pediatrics', 'physiotherapy'],
        search: say('médico consulta', 'doctor visit'),
        description: say(
          '<p>En el cuadro médico <strong>no adelantas dinero</strong>.</p>',
          '<p>In the network you <strong>pay nothing up front</strong>.</p>',
        ),
      },
      {
        id: 'mental_health',
        title: say('Salud mental', 'Mental health'),
        subtitle: say('Psicología', 'Psychology'),
        emoji: '🧠',
        popular: true,
        standalone: true,
        topicIds: ['psychology'],
        search: '',
      },
      ...places.map((place) => ({ ...place, popular: false, standalone: true, topicIds: [place.id] })),
      {
        id: 'travel',
        title: say('En el extranjero', 'Abroad'),
        subtitle: say('Asistencia en viaje', 'Travel assistance'),
        emoji: '🌎',
        popular: false,
        standalone: true,
        topicIds: ['travel_assistance'],
        search: '',
      },
    ],
    topics: [
      {
        id: 'dermatology',
        title: say('Dermatología', 'Dermatology'),
        emoji: '🔬',
        search: say('piel lunar', 'skin mole'),
        situations: [
          {
            title: '',
            description: say(
              '<p>Elige un médico de nuestro cuadro.</p><ul><li>Consultas y revisiones</li><li>Control de lunares</li></ul>',
              '<p>Choose a doctor of the network.</p><ul><li>Visits and check-ups</li><li>Mole checks</li></ul>',
            ),
          },
        ],
      },
      {
        id: 'pediatrics',
        title: say('Pediatría', 'Paediatrics'),
        emoji: '🧸',
        search: say('pediatra niños bebé', 'paediatrician children baby'),
        situations: [{ title: say('Cuadro médico', 'In the network'), limits: inTheNetwork }],
      },
      ...places.map(({ subtitle, ...place }) => ({
        ...place,
        situations: [{ title: subtitle, limits: inTheNetwork }],
      })),
      {
        id: 'physiotherapy',
        title: say('Fisioterapia', 'Physiotherapy'),
        emoji: '💪',
        search: say('espalda', 'back'),
        situations: [
          { title: say('Cuadro médico', 'In the network'), limits: inTheNetwork },
          ...(paysBack ? [outsideTheNetwork] : []),
        ],
      },
      {
        id: 'psychology',
        title: say('Psicología', 'Psychology'),
        emoji: '🧠',
        search: say('ansiedad', 'anxiety'),
        situations: [
          {
            title: say('Sesiones', 'Sessions'),
            limits: {
              reimbursement: 100,
              limit: 60,
              limitUnit: 'session',
              limitInfo: say('Hasta 20 sesiones al año.', 'Up to 20 sessions a year.'),
              prescriptionRequired: false,
            },
          },
        ],
      },
      {
        id: 'travel_assistance',
        title: say('Asistencia en viaje', 'Travel assistance'),
        emoji: '🧳',
        search: say('urgencia', 'emergency'),
        situations: [{ title: '', customBlock: 'travel_assistance' }],
      },
    ],
  }
}

/** What the cover includes, in the language that is asked for. */
export const esCoverage: Area = (world) => {
  // `self` closes over the world and the people, so it works when taken out of its object.
  const { self } = world.state(esFamilies)
  world.api.get('/users/:userId/coverage_content', (c) => {
    // Any option on the contract counts as paying back; which one it is isn't looked at. This
    // comes before the query is checked, so a request for another person's cover is refused first.
    const paysBack = self(c).contract.options.length > 0
    const { lang } = checked(c.req.query(), question)
    // The schema admits two languages only, so whatever isn't 'es' is 'en'.
    return answer(sampleContent((es, en) => (lang === 'es' ? es : en), paysBack))
  })
}

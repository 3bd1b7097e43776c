import type {
  PrevoyanceGuarantee,
  PrevoyanceGuaranteeGroup,
  PrevoyancePlan,
} from '../../../src/api-sdk/fr/records/prevoyance'
import { answer, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { createPen, type Edition } from './pen'

type Group = Omit<PrevoyanceGuaranteeGroup, 'id' | 'guarantees'> & {
  guarantees: Omit<PrevoyanceGuarantee, 'id'>[]
}

function samplePlan(language: Edition['language']): PrevoyancePlan {
  const { say } = createPen({ language, option: 0 })
  const salary = (percent: number) => say(`${percent} % du salaire`, `${percent}% of your salary`)
  const yearly = (percent: number) =>
    say(`${percent} % du salaire annuel`, `${percent}% of your yearly salary`)
  const secuIncluded = say('Part de la Sécurité sociale comprise', 'Social Security’s share included')
  const groups: Group[] = [
    {
      category: 'temporary_disability',
      title: say('Indemnités journalières', 'Daily allowance'),
      subTitle: say(
        'Versées pendant <strong>3 ans au plus</strong>.',
        'Paid for <strong>up to 3 years</strong>.',
      ),
      guarantees: [
        {
          name: 'ijss_2_work',
          title: say('Accident du travail', 'Accident at work'),
          subTitle: say('Dès le premier jour', 'From the first day'),
          claim: salary(100),
          subClaim: secuIncluded,
        },
        {
          name: 'ijss_1_illness',
          title: say('Maladie ou accident de la vie privée', 'Illness, or an accident outside work'),
          subTitle: say('Après 30 jours d’arrêt', 'After 30 days off work'),
          claim: salary(90),
          subClaim: secuIncluded,
          description: say('Dans la limite de votre salaire net.', 'Never more than your net salary.'),
        },
      ],
    },
    {
      category: 'permanent_disability',
      title: say('Rente d’invalidité', 'Disability pension'),
      guarantees: [
        {
          name: 'category_1',
          title: say('Catégorie 1', 'Category 1'),
          claim: salary(48),
          subClaim: secuIncluded,
        },
        {
          name: 'category_2',
          title: say('Catégories 2 et 3', 'Categories 2 and 3'),
          claim: salary(80),
          subClaim: secuIncluded,
        },
      ],
    },
    {
      category: 'death',
      title: say('Capital décès', 'Lump sum'),
      guarantees: [
        { name: 'capital', claim: yearly(300) },
        {
          name: 'capital_child',
          title: say('En plus, par enfant à charge', 'On top, for each dependent child'),
          claim: yearly(50),
        },
      ],
    },
    {
      category: 'death',
      title: say('Rente éducation', 'Education pension'),
      subTitle: say('Chaque année, pour chaque enfant à charge.', 'Every year, for each dependent child.'),
      guarantees: [
        { name: 'child', title: say('Jusqu’à 18 ans', 'Until 18'), claim: yearly(10) },
        {
          name: 'student',
          title: say('Jusqu’à 26 ans, pendant les études', 'Until 26, while studying'),
          claim: yearly(15),
        },
      ],
    },
  ]
  return {
    renderedGuarantees: groups.map((group, rank) => ({
      ...group,
      id: rank + 1,
      guarantees: group.guarantees.map((guarantee, index) => ({ ...guarantee, id: (rank + 1) * 10 + index })),
    })),
  }
}

/** Atelier Lumen's income protection, for its employees. */
export const frPrevoyancePlan: Area = (world) => {
  const members = world.state(frMembers)
  world.api.get('/prevoyance_plans/:id', (c) => {
    const company = members.me(c).employer?.company
    const language = c.req.header('X-APP-LANGUAGE') === 'en' ? 'en' : 'fr'
    const plan = found(c.req.param('id') === '1601' ? samplePlan(language) : null)
    return company?.id === 801 ? answer(plan) : forbidden()
  })
}

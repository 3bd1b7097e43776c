/*
 * Builds the dental entries, from routine care to implants, with amounts that follow the pen's
 * level of cover. Crowns and bridges share one helper, because both split into a range that costs
 * nothing and a range with free prices. Care that is paid as a share of a base goes through
 * `share`, and fixed sums go through `upTo`. The result is plain data, built afresh at each call.
 */
import type { Draft, Pen } from './pen'

export function dental({ say, level, share, upTo, inFull, by, per }: Pen): Draft[] {
  // One constant for the crown, bridge and implant entries, so that their group label is identical
  // in both languages.
  const prostheses = say('Prothèses', 'Prostheses')
  const quote = say(
    'Envoyez-nous votre **devis** avant les soins : nous vous dirons ce qui reste à payer. Les modèles modalLink(health100pcHelp, 100 % Santé) ne vous coûtent rien.',
    'Send us your **quote** before the treatment: we’ll tell you what’s left to pay. The modalLink(health100pcHelp, 100% Santé) range costs you nothing.',
  )
  // `capped` is used twice: as the price paid in full in the first range and as the cost of the
  // controlled basket in the second. For a crown with a base of 120, 300 percent is 360, below
  // both prices of 500 and 700; 450 percent is 540, above the capped price but still below the
  // free one. `by` gives the whole list of amounts, so it is not wrapped in brackets.
  const prosthesis = (base: number, capped: number, free: number) => [
    {
      title: say('100 % Santé', '100% Santé'),
      code: 'NO_COST',
      amounts: by({ on_100_pct_sante: inFull(capped) }),
    },
    {
      title: say('Hors 100\u00a0% Santé', 'Outside 100% Santé'),
      code: 'FREE_PRICE',
      description: quote,
      amounts: by({
        panier_maitrise: share(level(300, 450), { base, cost: capped }),
        panier_libre: share(level(300, 450), { base, cost: free }),
      }),
    },
  ]

  // Orthodontics needs two methods. From age 16 Social Security pays nothing, so there is no base
  // to take a share of and the amount is a fixed sum per half-year: 200 or 400 against a cost of
  // 900. Under 16 it is a share of 193.5. The limit of 2 implants a year stands only in the
  // description, not in the amounts.
  return [
    {
      code: 'DENTAL_CARE',
      emoji: '🦷',
      title: say('Soins dentaires', 'Dental care'),
      keywords: 'dentiste, carie, détartrage, dentist, filling, scaling',
      secu: 60,
      map: 'Dentiste',
      help: ['brss', 'reimbursement'],
      subs: [
        {
          title: say('Consultation et soins', 'Check-up and treatment'),
          amounts: [share(level(100, 150), { base: 43.38, cost: 43.38 })],
        },
      ],
    },
    {
      code: 'ORTHODONTICS',
      emoji: '😁',
      title: say('Orthodontie', 'Orthodontics'),
      keywords: 'dentiste, appareil dentaire, bagues, dentist, braces',
      secu: 100,
      help: ['brss'],
      subs: [
        {
          title: say('À partir de 16 ans', 'From age 16'),
          code: 'ADULT',
          who: 'adult',
          description: say(
            'La Sécurité sociale ne rembourse pas un traitement commencé à partir de 16 ans.',
            'Social Security doesn’t cover treatment that starts at 16 or later.',
          ),
          amounts: [upTo(level(200, 400), say('par semestre', 'per half-year'), 900)],
        },
        {
          title: say('Avant 16 ans', 'Under 16'),
          code: 'CHILD',
          who: 'child',
          subTitle: say('par semestre', 'per half-year'),
          amounts: [share(level(250, 350), { base: 193.5, cost: 700 })],
        },
      ],
    },
    {
      code: 'PERIODONTICS',
      emoji: '🪥',
      title: say('Soins des gencives', 'Gum treatment'),
      keywords: 'dentiste, parodontologie, dentist',
      subs: [
        { title: say('Forfait annuel', 'Yearly allowance'), amounts: [upTo(level(150, 300), per.year)] },
      ],
    },
    {
      code: 'CROWN',
      emoji: '🦷',
      title: say('Couronne', 'Crown'),
      keywords: 'dentiste, prothèse dentaire, dentist',
      group: prostheses,
      secu: 60,
      map: 'Dentiste',
      help: ['health', 'brss'],
      subs: prosthesis(120, 500, 700),
    },
    {
      code: 'BRIDGE',
      emoji: '🦷',
      title: 'Bridge',
      keywords: 'dentiste, prothèse dentaire, dentist',
      group: prostheses,
      secu: 60,
      help: ['health', 'brss'],
      subs: prosthesis(279.5, 1465, 1900),
    },
    {
      code: 'IMPLANT',
      emoji: '🔩',
      title: 'Implant',
      keywords: 'dentiste, dentist',
      group: prostheses,
      help: ['invoice_infos'],
      subs: [
        {
          title: say('Pose d’un implant', 'Fitting an implant'),
          amounts: [upTo(level(350, 650), say('par implant', 'per implant'), 1100)],
          description: say(
            'Jusqu’à **2 implants par an**. La couronne est remboursée à part.',
            'Up to **2 implants a year**. The crown is paid separately.',
          ),
        },
      ],
    },
  ]
}

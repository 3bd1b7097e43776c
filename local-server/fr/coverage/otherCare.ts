/*
 * Builds the entries that belong to no other group, from the birth grant to care abroad. Those
 * with figures use the pen's amounts, which may follow the level of cover. Care abroad and
 * cosmetic surgery have no figure to show, so they give a written claim in place of amounts and
 * their own summary.
 */
import type { Draft, Pen } from './pen'

/**
 * The way an amount is built follows how the care is paid. Prescribed equipment and spa treatment
 * are shares, given without a base or a cost. The birth grant and contraception are fixed sums,
 * given without a cost to compare. Hearing aids have both a range paid in full and a range with a
 * limit, so `by` keeps the two apart.
 */
export function otherCare({ say, level, share, upTo, inFull, by, per }: Pen): Draft[] {
  // For hearing aids outside the 100% Santé range, a limit of 900 against a cost of 1500 leaves
  // 600 an ear, and a limit of 1300 leaves 200. Cosmetic surgery is listed although nothing is
  // paid: `isCovered: false` marks it as such, and `searchOnly` sets it apart from the ordinary
  // entries, so that a search for it can give a clear answer. Both flags are needed, since home
  // help is also `searchOnly` and yet covered.
  return [
    {
      code: 'MATERNITY_DELIVERY_LUMP_SUM',
      emoji: '👶',
      title: say('Forfait naissance', 'Birth grant'),
      keywords: 'bébé, adoption, maternité, prime, baby',
      help: ['maternity_support'],
      subs: [
        {
          title: say('Par enfant', 'Per child'),
          amounts: [upTo(level(200, 400), say('par enfant', 'a child'))],
          description: say(
            'Envoyez-nous l’**acte de naissance** ou le jugement d’adoption.',
            'Send us the **birth certificate** or the adoption order.',
          ),
        },
      ],
    },
    {
      code: 'HEARING_AIDS',
      emoji: '🦻',
      title: say('Aides auditives', 'Hearing aids'),
      keywords: 'audioprothèse, appareil auditif, oreille, ear',
      secu: 60,
      help: ['health'],
      helpText: say('Un appareil par oreille tous les 4 ans.', 'One device per ear every 4 years.'),
      subs: [
        {
          title: say('Appareil', 'Device'),
          amounts: by({
            on_100_pct_sante: inFull(950),
            non_100_pct_sante: upTo(level(900, 1300), say('par oreille', 'per ear'), 1500),
          }),
        },
      ],
    },
    {
      code: 'MEDICAL_EQUIPMENT',
      emoji: '🩼',
      title: say('Matériel médical', 'Medical equipment'),
      keywords: 'béquilles, semelles, attelle, crutches, insoles',
      secu: 60,
      help: ['brss'],
      subs: [
        {
          title: say('Sur ordonnance', 'On prescription'),
          description: say('Sur ordonnance.', 'On prescription.'),
          amounts: [share(level(150, 250))],
        },
      ],
    },
    {
      code: 'CONTRACEPTION',
      emoji: '💊',
      title: say('Contraception non remboursée', 'Contraception that Social Security doesn’t cover'),
      keywords: 'pilule, patch, anneau, pill',
      subs: [{ title: say('Forfait annuel', 'Yearly allowance'), amounts: [upTo(level(50, 100), per.year)] }],
    },
    {
      code: 'SPA_TREATMENT',
      emoji: '♨️',
      title: say('Cure thermale', 'Spa treatment'),
      keywords: 'thermes, thermal',
      secu: 65,
      subs: [
        {
          title: say('Cure prescrite', 'Prescribed course'),
          description: say('Sur ordonnance.', 'On prescription.'),
          amounts: [share(100)],
        },
      ],
    },
    {
      code: 'CARE_ABROAD',
      emoji: '🌍',
      title: say('Soins à l’étranger', 'Care abroad'),
      keywords: 'voyage, vacances, travel, holiday',
      secu: 70,
      summary: say('Comme en France, après la Sécurité sociale', 'As in France, after Social Security'),
      subs: [
        {
          title: say('Soins imprévus', 'Unexpected care'),
          claim: say(
            'Remboursés **comme en France**, une fois que la Sécurité sociale a payé sa part.',
            'Paid **as in France**, once Social Security has paid its share.',
          ),
          more: say(
            'Faites d’abord votre demande sur externalLink(https://www.ameli.fr, ameli.fr).',
            'First make your claim on externalLink(https://www.ameli.fr, ameli.fr).',
          ),
        },
      ],
    },
    {
      code: 'COSMETIC_SURGERY',
      emoji: '💄',
      title: say('Chirurgie esthétique', 'Cosmetic surgery'),
      keywords: 'botox, lifting',
      searchOnly: true,
      isCovered: false,
      summary: say('Non remboursée', 'Not covered'),
      subs: [
        {
          title: say('Opération', 'Operation'),
          claim: say(
            'Ni la Sécurité sociale ni votre contrat ne la remboursent.',
            'Neither Social Security nor your plan pays for it.',
          ),
        },
      ],
    },
  ]
}

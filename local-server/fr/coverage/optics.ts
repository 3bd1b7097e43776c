/*
 * Builds the entries for glasses, contact lenses and eye surgery. Pairs of glasses share one
 * helper and one description, and differ by lens type and by adult or child. Some sums are the
 * same at each level of cover and others rise with it. The sums also appear in texts, so the
 * figures in both places have to agree.
 */
import type { Draft, Pen } from './pen'

export function optics({ say, level, euros, upTo, inFull, by, per }: Pen): Draft[] {
  const scheme = say(
    'Les modèles modalLink(health100pcHelp, 100 % Santé) ne vous coûtent rien. Ailleurs, la monture compte pour 100 € au plus.',
    'The modalLink(health100pcHelp, 100% Santé) range costs you nothing. Outside it, the frame counts for €100 at most.',
  )
  // The first range is paid in full and the other up to `sum` for the pair. For an adult's simple
  // lenses, 200 against a cost of 280 leaves 80; for a child's, 200 is more than the cost of 190.
  const pair = (sum: number, cost: number) =>
    by({ on_100_pct_sante: inFull(), non_100_pct_sante: upTo(sum, say('la paire', 'a pair'), cost) })
  const simple = say('Verres simples', 'Single-vision lenses')
  const complex = say('Verres complexes', 'Complex lenses')
  // The description's limit of €100 for the frame matches the 100 in the frame-only section below.
  // It is written by hand, so change both.
  const withFrame = { subTitle: say('monture comprise', 'frame included'), description: scheme }

  // The 200 in the summary repeats the sum given to `pair` for simple lenses, which does not vary
  // by level. Complex lenses do vary: an adult's pair at 560 leaves 210 with a sum of 350, or 60
  // with 500. Adult and child sections share their titles, so `code` and `who` tell them apart.
  return [
    {
      code: 'GLASSES',
      emoji: '👓',
      title: say('Lunettes', 'Glasses'),
      keywords: 'lunettes, monture, opticien, progressifs, vue, frame, optician',
      secu: 60,
      map: 'Optique',
      help: ['health', 'invoice_infos'],
      summary: say(
        `Jusqu’à **${euros(200)}** avec des verres simples`,
        `Up to **${euros(200)}** with single-vision lenses`,
      ),
      helpText: say(
        'Une paire tous les 2 ans, ou tous les ans avant 16 ans et quand la vue change.',
        'One pair every 2 years, or every year under 16 and when your sight changes.',
      ),
      subs: [
        { title: simple, code: 'SIMPLE', who: 'adult', ...withFrame, amounts: pair(200, 280) },
        { title: complex, code: 'COMPLEX', who: 'adult', ...withFrame, amounts: pair(level(350, 500), 560) },
        { title: simple, code: 'SIMPLE_CHILD', who: 'child', ...withFrame, amounts: pair(200, 190) },
        {
          title: complex,
          code: 'COMPLEX_CHILD',
          who: 'child',
          ...withFrame,
          amounts: pair(level(300, 400), 380),
        },
        {
          title: say('Monture seule', 'Frame only'),
          code: 'FRAME',
          amounts: by({
            on_100_pct_sante: inFull(),
            non_100_pct_sante: upTo(100, say('la monture', 'a frame'), 135),
          }),
        },
      ],
    },
    {
      code: 'CONTACT_LENSES',
      emoji: '👁️',
      title: say('Lentilles', 'Contact lenses'),
      keywords: 'opticien, vue, optician',
      map: 'Optique',
      help: ['invoice_infos'],
      subs: [
        {
          title: say('Forfait annuel', 'Yearly allowance'),
          amounts: [upTo(level(100, 200), per.year, 240)],
          description: say('Sur ordonnance de moins de 3 ans.', 'With a prescription less than 3 years old.'),
        },
      ],
    },
    {
      code: 'REFRACTIVE_SURGERY',
      emoji: '🔬',
      title: say('Chirurgie de la vue', 'Laser eye surgery'),
      keywords: 'laser, myopie, chirurgie réfractive, short-sighted',
      subs: [
        {
          title: say('Opération', 'Operation'),
          amounts: [upTo(level(300, 600), say('par œil', 'per eye'), 1300)],
        },
      ],
    },
  ]
}

import type {
  GamificationAchievement,
  GamificationAvatar,
  GamificationBadge,
  GamificationCharity,
  GamificationVoucher,
  WalkCollectiveChallenge,
} from '../../../src/api-sdk/content/gamification'
import type { Pen, Texts } from './write'

/** What the walking challenge gives, sells and celebrates. */
export function gamification({ say, picture, color, rich }: Pen) {
  const achievement = (
    code: string,
    points: number,
    name: Texts,
    description: Texts,
  ): GamificationAchievement => ({
    id: `ach-${code}`,
    code,
    points,
    name: say(name),
    description: say(description),
    image: null,
  })

  const brisk = (minutes: number, code: string, points: number[]) =>
    points.map((berries, index) =>
      achievement(
        `walk_brisk_${code}milestone${index + 1}`,
        berries,
        { fr: `Marche rapide de ${minutes} minutes`, en: `A ${minutes}-minute brisk walk` },
        { fr: `Objectif ${index + 1} atteint`, en: `Goal ${index + 1} reached` },
      ),
    )

  const avatar = (code: string, points: number, name: Texts, description: Texts): GamificationAvatar => ({
    id: `av-${code}`,
    code,
    points,
    name: say(name),
    description: say(description),
    bodyImage: picture(`avatar-${code}`, 240, 240),
    portraitImage: picture(`avatar-${code}-portrait`, 240, 240),
  })

  const badge = (badgeType: string, title: Texts, description: Texts): GamificationBadge => ({
    id: `badge-${badgeType}`,
    badgeType,
    title: say(title),
    description: say(description),
    image: picture(`badge-${badgeType}`, 240, 240),
    imageNotReached: picture(`badge-${badgeType}-locked`, 240, 240),
  })

  const steps = (thousands: number) =>
    badge(
      `steps_${thousands}k`,
      { fr: `${thousands} 000 pas en un jour`, en: `${thousands},000 steps in a day` },
      {
        fr: `Vous avez fait ${thousands} 000 pas dans la même journée. Bravo !`,
        en: `You walked ${thousands},000 steps in a single day. Well done!`,
      },
    )

  const league = (code: string, place: Texts) =>
    badge(
      `leaderboard_${code}`,
      { fr: `${place.fr} de la ligue`, en: `${place.en} in the league` },
      {
        fr: `Vous avez terminé la semaine à la ${place.fr.toLowerCase()} de votre ligue.`,
        en: `You ended the week in ${place.en.toLowerCase()} in your league.`,
      },
    )

  const milestone = (code: string, name: Texts, points?: number, didYouKnow?: Texts) => ({
    code,
    name: say(name),
    image: picture(`milestone-${code}`, 240, 240),
    pointsRewardFollowingTheMilestone: points ?? null,
    ...(didYouKnow && { didYouKnow: say(didYouKnow) }),
  })

  const gamificationAchievement: GamificationAchievement[] = [
    achievement(
      'walking_challenge_started',
      50,
      { fr: 'Bienvenue dans le défi', en: 'Welcome to the challenge' },
      { fr: 'Vous avez rejoint le défi marche.', en: 'You joined the walking challenge.' },
    ),
    achievement(
      'walking_challenge_referral_used',
      100,
      { fr: 'Invitation acceptée', en: 'Invitation accepted' },
      { fr: 'Un collègue a rejoint le défi grâce à vous.', en: 'A colleague joined thanks to you.' },
    ),
    achievement(
      'walk_activation_challenge',
      30,
      { fr: 'Premier défi', en: 'First challenge' },
      { fr: 'Vos 30 premiers pas dans le défi.', en: 'Your first 30 steps in the challenge.' },
    ),
    achievement(
      'walk_collective_challenge_reward',
      0,
      { fr: 'Étape du défi collectif', en: 'Stage of the common challenge' },
      { fr: 'Une étape atteinte tous ensemble.', en: 'A stage reached together.' },
    ),
    ...brisk(10, '10min_', [10, 15, 20]),
    ...brisk(20, '', [20, 30, 40]),
  ]

  const gamificationAvatar: GamificationAvatar[] = [
    avatar(
      'loutre',
      0,
      { fr: 'Loutre', en: 'Otter' },
      { fr: 'Joueuse, elle avance sans y penser.', en: 'Playful: she moves along without thinking of it.' },
    ),
    avatar(
      'renard',
      0,
      { fr: 'Renard', en: 'Fox' },
      {
        fr: 'Curieux, il prend toujours le chemin le plus long.',
        en: 'Curious: he always takes the long way.',
      },
    ),
    avatar(
      'heron',
      150,
      { fr: 'Héron', en: 'Heron' },
      { fr: 'Patient, il fait de grands pas.', en: 'Patient, with a long stride.' },
    ),
    avatar(
      'lynx',
      300,
      { fr: 'Lynx', en: 'Lynx' },
      { fr: 'Discret, il arrive avant les autres.', en: 'Quiet, and there before the others.' },
    ),
  ]

  const gamificationBadge: GamificationBadge[] = [
    steps(10),
    steps(20),
    steps(30),
    badge(
      'charity_donation',
      { fr: 'Grand cœur', en: 'Big heart' },
      { fr: 'Vous avez offert des baies à une association.', en: 'You gave berries to a charity.' },
    ),
    badge(
      'colleague_invite',
      { fr: 'Bonne compagnie', en: 'Good company' },
      { fr: 'Un collègue marche avec vous, grâce à vous.', en: 'A colleague walks with you, thanks to you.' },
    ),
    league('first', { fr: 'Première place', en: 'First place' }),
    league('second', { fr: 'Deuxième place', en: 'Second place' }),
    league('third', { fr: 'Troisième place', en: 'Third place' }),
    badge(
      'streak_7_days',
      { fr: '7 jours d’affilée', en: '7 days in a row' },
      {
        fr: 'Une marche rapide chaque jour, toute une semaine.',
        en: 'A brisk walk every day for a whole week.',
      },
    ),
  ]

  const gamificationCharity: GamificationCharity[] = [
    {
      id: 'ch-plages',
      code: 'plages',
      title: say({ fr: 'Des plages sans plastique', en: 'Beaches without plastic' }),
      charityName: 'Rivages Propres',
      image: picture('charity-plages'),
      logo: picture('charity-plages-logo', 240, 240),
      goal: 20_000,
      amount: 500,
      charityDescription: rich({
        fr: 'Chaque mois, des bénévoles de Rivages Propres ramassent ce que la mer rejette, et apprennent aux enfants à reconnaître ce qu’ils trouvent.',
        en: 'Every month, volunteers of Rivages Propres pick up what the sea washes ashore, and teach children to recognise what they find.',
      }),
      importantParagraph: rich({
        fr: 'Un sac en plastique met des dizaines d’années à disparaître. Ramassé sur la plage, il ne retourne pas à la mer.',
        en: 'A plastic bag takes decades to disappear. Picked up on the beach, it doesn’t return to the sea.',
      }),
      usageParagraph: rich({
        fr: 'Quand les joueurs ont réuni 20 000 baies, Kivo verse 500 € : de quoi équiper dix ramassages en gants, sacs et tamis.',
        en: 'Once players have given 20,000 berries, Kivo pays €500: gloves, bags and sieves for ten clean-ups.',
      }),
      trustParagraph: rich({
        fr: 'L’association publie ses comptes chaque année, et le poids de ce qu’elle ramasse après chaque sortie.',
        en: 'The charity publishes its accounts every year, and the weight of what it collects after each outing.',
      }),
    },
  ]

  const gamificationVoucher: GamificationVoucher[] = [
    {
      id: 'v-bon-10',
      code: 'bon-10',
      name: say({ fr: 'Bon d’achat bien-être', en: 'Wellbeing voucher' }),
      description: say({
        fr: 'À valoir sur les produits de la boutique Kivo.',
        en: 'Towards any product of the Kivo shop.',
      }),
      value: 10,
      color: color('#ffd8e5'),
      usage: say({ fr: 'Valable un an, en une seule fois.', en: 'Valid for a year, for one order.' }),
    },
  ]

  const walkCollectiveChallenge: WalkCollectiveChallenge[] = [
    {
      id: 'wc-alpes',
      code: 'alpes',
      title: say({ fr: 'La traversée des Alpes', en: 'Across the Alps' }),
      milestoneNamePlural: say({ fr: 'étapes', en: 'stages' }),
      introImage: picture('challenge-alpes'),
      introPunchline: say({ fr: 'Traversons les Alpes ensemble', en: 'Let’s cross the Alps together' }),
      introDiscover: say({ fr: 'Cinq villes à découvrir', en: 'Five towns to discover' }),
      milestones: [
        milestone('lyon', { fr: 'Lyon', en: 'Lyon' }, undefined, {
          fr: 'À Lyon, plus de 200 passages couverts relient les rues entre elles : les traboules.',
          en: 'In Lyon, more than 200 covered passages link the streets: the traboules.',
        }),
        milestone('annecy', { fr: 'Annecy', en: 'Annecy' }, 50, {
          fr: 'Le tour du lac d’Annecy fait une quarantaine de kilomètres.',
          en: 'The way around the lake of Annecy is some forty kilometres long.',
        }),
        milestone('chamonix', { fr: 'Chamonix', en: 'Chamonix' }, 50, {
          fr: 'Chamonix a accueilli les premiers Jeux olympiques d’hiver, en 1924.',
          en: 'Chamonix hosted the first Winter Olympics, in 1924.',
        }),
        milestone('aoste', { fr: 'Aoste', en: 'Aosta' }, undefined, {
          fr: 'Aoste a gardé ses remparts romains presque entiers.',
          en: 'Aosta has kept its Roman walls almost whole.',
        }),
        milestone('zermatt', { fr: 'Zermatt', en: 'Zermatt' }, 100),
      ],
    },
  ]

  return {
    gamificationAchievement,
    gamificationAvatar,
    gamificationBadge,
    gamificationCharity,
    gamificationVoucher,
    walkCollectiveChallenge,
  }
}

import type { SampleArticle } from './space'

const SICK_LEAVE = 'je-suis-en-arret-maladie-mon-salaire-est-il-maintenu'
const ALLOWANCE = 'pouvez-vous-mexpliquer-comment-ont-ete-calculees-mes-indemnites'

export const workArticles: SampleArticle[] = [
  {
    slug: SICK_LEAVE,
    related: [ALLOWANCE],
    fr: {
      title: 'Je suis en arrêt maladie, mon salaire est-il maintenu ?',
      body: `En partie, et parfois en totalité. La Sécurité sociale verse des indemnités, que votre employeur puis votre prévoyance complètent.
        # Ce que vous avez à faire
        1. Envoyez votre arrêt à la Sécurité sociale et à votre employeur **sous 48 heures**.
        2. Votre employeur nous le déclare.
        3. S’il nous manque un document, nous vous prévenons.
        ! paper
        Les attestations de paiement de la Sécurité sociale sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'I’m on sick leave. Do I keep my salary?',
      body: `Part of it, and sometimes all. Social Security pays an allowance, which your employer and then your income protection top up.
        # What you need to do
        1. Send your sick note to Social Security and to your employer **within 48 hours**.
        2. Your employer reports it to us.
        3. If a document is missing, we let you know.
        ! paper
        Social Security’s payment certificates are on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: ALLOWANCE,
    related: [SICK_LEAVE],
    fr: {
      title: 'Comment mes indemnités sont-elles calculées ?',
      body: `Votre contrat garantit une part de votre salaire, une fois passé le délai de franchise.
        # Le calcul
        1. Nous partons de votre **salaire brut des douze derniers mois**, ramené à un jour.
        2. Nous appliquons le taux de votre garantie.
        3. Nous déduisons les indemnités de la Sécurité sociale, visibles sur [ameli.fr](https://www.ameli.fr).
        ! shares
        Tant que vous êtes salarié, nous versons la somme à votre employeur, qui l’ajoute à votre paie.`,
    },
    en: {
      title: 'How is my allowance worked out?',
      body: `Your plan guarantees a share of your salary, once the waiting period is over.
        # The sum
        1. We start from your **gross salary over the last twelve months**, as an amount per day.
        2. We apply the rate of your plan.
        3. We take off Social Security’s allowance, which you can see on [ameli.fr](https://www.ameli.fr).
        ! shares
        While you are employed, we pay your employer, who adds the amount to your pay.`,
    },
  },
  {
    slug: 'quels-justificatifs-pour-ma-portabilite',
    fr: {
      title: 'Quels justificatifs pour ma portabilité ?',
      body: `Après votre départ de l’entreprise, vous restez couvert jusqu’à douze mois, tant que vous avez droit au chômage.
        # Ce que nous acceptons
        - Pour chaque mois : votre **attestation de paiement**, qui couvre tout le mois.
        - Pas d’allocation ce mois-là, ou seulement pour quelques jours ? Écrivez-nous.
        ! paper
        Vous les trouverez dans votre espace sur [francetravail.fr](https://www.francetravail.fr). Votre nom et le mois doivent être lisibles.`,
    },
    en: {
      title: 'Which documents keep my cover going after I leave?',
      body: `After you leave your company you stay covered for up to twelve months, as long as you are entitled to unemployment benefit.
        # What we accept
        - For each month: your **certificate of payment**, which covers the whole month.
        - No benefit for that month, or only for some days? Write to us.
        ! paper
        They are in your account on [francetravail.fr](https://www.francetravail.fr). Your name and the month must be easy to read.`,
    },
  },
]

import type { SampleArticle } from './space'

const ON_THE_SITE = 'comment-telecharger-un-decompte-sur-le-site-ameli'
const IN_THE_APP = 'comment-telecharger-un-decompte-sur-lapplication-ameli'

export const claimArticles: SampleArticle[] = [
  {
    slug: ON_THE_SITE,
    related: [IN_THE_APP],
    fr: {
      title: 'Télécharger un décompte sur le site ameli',
      body: `Le décompte indique ce que la Sécurité sociale vous a remboursé. Il nous permet de calculer notre part.
        # En trois étapes
        1. Connectez-vous à votre compte sur [ameli.fr](https://www.ameli.fr).
        2. Ouvrez **Mes paiements**, puis choisissez le mois du remboursement.
        3. Téléchargez le décompte en PDF et envoyez-le-nous depuis l’application.
        ! paper
        Une capture d’écran ne suffit pas : votre nom et la date du soin doivent apparaître.`,
    },
    en: {
      title: 'Download a statement from the ameli website',
      body: `The statement shows what Social Security paid you back. We need it to work out our share.
        # In three steps
        1. Log in to your account on [ameli.fr](https://www.ameli.fr).
        2. Open **Mes paiements**, then choose the month of the payment.
        3. Download the statement as a PDF and send it to us from the app.
        ! paper
        A screenshot isn’t enough: your name and the date of the care must show.`,
    },
  },
  {
    slug: IN_THE_APP,
    related: [ON_THE_SITE],
    fr: {
      title: 'Télécharger un décompte dans l’application ameli',
      body: `Le décompte d’un mois est disponible au début du mois suivant.
        # Depuis votre téléphone
        1. Ouvrez l’application ameli et touchez **Paiements**.
        2. Choisissez le décompte du mois, puis enregistrez-le dans vos fichiers.
        3. Revenez dans Kivo et ajoutez ce fichier à votre soin.
        ! paper
        Vous n’avez pas encore de compte ? Créez-le sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Download a statement from the ameli app',
      body: `The statement for a month is ready early in the next one.
        # From your phone
        1. Open the ameli app and tap **Paiements**.
        2. Choose the month’s statement, then save it to your files.
        3. Come back to Kivo and add that file to your claim.
        ! paper
        No account yet? Create one on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'comment-fonctionnent-les-remboursements-de-votre-surcomplementaire',
    related: [ON_THE_SITE],
    fr: {
      title: 'Comment fonctionnent les remboursements de votre surcomplémentaire ?',
      body: `La Sécurité sociale ne transmet vos soins qu’à une seule mutuelle. Si ce n’est pas Kivo, nous remboursons en dernier.
        ! shares
        # Ce qu’il faut nous envoyer
        - Le **décompte de votre première mutuelle**, une fois qu’elle vous a remboursé.
        - La facture acquittée, pour l’optique, le dentaire et l’hôpital.
        Pour savoir quelle mutuelle reçoit vos soins, consultez votre compte sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'How does your top-up cover pay you back?',
      body: `Social Security passes your claims to one insurer only. If that isn’t Kivo, we pay last.
        ! shares
        # What to send us
        - The **statement from your first insurer**, once it has paid you back.
        - The paid invoice, for glasses, dental care and hospital stays.
        To see which insurer gets your claims, check your account on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'fonctionnement-de-la-carte-de-paiement-kivo',
    fr: {
      title: 'Comment fonctionne la carte de paiement Kivo ?',
      body: `Elle règle vos soins à votre place : vous n’avancez rien.
        ! card
        # Après un paiement
        1. Présentez aussi votre [carte Vitale](https://www.ameli.fr), ou envoyez-nous la facture.
        2. Nous calculons ce que votre contrat couvre.
        3. Nous prélevons ensuite **la part que la Sécurité sociale vous a versée** et votre éventuel reste à charge.
        Nous vous prévenons avant chaque prélèvement.`,
    },
    en: {
      title: 'How does the Kivo payment card work?',
      body: `It pays for your care, so you pay nothing up front.
        ! card
        # After a payment
        1. Show your [carte Vitale](https://www.ameli.fr) too, or send us the invoice.
        2. We work out what your plan covers.
        3. We then collect **the share that Social Security paid you**, and anything left for you to pay.
        We tell you before each debit.`,
    },
  },
  {
    slug: 'mon-plafond-est-atteint',
    related: ['devis-et-brss'],
    fr: {
      title: 'Pourquoi mon soin dépasse-t-il ma garantie ?',
      body: `Chaque garantie a un plafond. Ce qui le dépasse reste à votre charge.
        ! shares
        # Trois sortes de plafonds
        - Un **pourcentage** du tarif de référence de la Sécurité sociale.
        - Un **montant** par séance ou par équipement.
        - Un **forfait annuel**, qui se renouvelle chaque année.
        Avant un soin coûteux, envoyez-nous le devis et comparez les tarifs sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Why did my care cost more than my cover?',
      body: `Each kind of care has a limit. Anything above it is left for you to pay.
        ! shares
        # Three kinds of limit
        - A **percentage** of Social Security’s reimbursement base (BRSS).
        - An **amount** for each session or item.
        - A **yearly allowance**, which starts again each year.
        Before costly care, send us the quote and compare fees on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'quels-soins-ne-sont-pas-couverts',
    related: ['mon-plafond-est-atteint'],
    fr: {
      title: 'Quels soins ne sont pas couverts ?',
      body: `Nous remboursons les soins qui figurent dans votre tableau de garanties.
        # Ce qui reste à votre charge
        - Les soins **esthétiques** et la parapharmacie.
        - Les soins reçus avant le début ou après la fin de votre couverture.
        - Les franchises et la participation forfaitaire, que la loi nous interdit de rembourser. Leurs montants sont sur [ameli.fr](https://www.ameli.fr).
        ! shares`,
    },
    en: {
      title: 'What care isn’t covered?',
      body: `We pay back the care that is listed in your table of cover.
        # What is left for you to pay
        - **Cosmetic** care and toiletries.
        - Care received before your cover began or after it ended.
        - Social Security’s flat-rate charges, which the law forbids us to pay back. The amounts are on [ameli.fr](https://www.ameli.fr).
        ! shares`,
    },
  },
]

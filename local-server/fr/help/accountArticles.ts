import type { SampleArticle } from './space'

const [CARD, IBAN, CERTIFICATES] = [
  'comment-utiliser-ma-carte-de-tiers-payant',
  'comment-changer-mon-iban',
  'ou-trouver-mes-attestations',
]

export const accountArticles: SampleArticle[] = [
  {
    slug: 'bien-demarrer-avec-kivo',
    related: [CARD, IBAN],
    fr: {
      title: 'Bien démarrer avec Kivo',
      body: `Trois gestes suffisent pour être remboursé sans y penser.
        # À faire une fois
        1. Vérifiez votre **numéro de Sécurité sociale** dans votre profil.
        2. Ajoutez l’**IBAN** sur lequel nous vous remboursons.
        3. Mettez votre carte Vitale à jour : les bornes sont sur [ameli.fr](https://www.ameli.fr).
        ! card
        Ensuite, la Sécurité sociale nous transmet vos soins, et nous vous remboursons.`,
    },
    en: {
      title: 'Getting started with Kivo',
      body: `Three things to do, and your money comes back by itself.
        # To do once
        1. Check your **Social Security number** in your profile.
        2. Add the **IBAN** to which we pay you back.
        3. Update your carte Vitale: [ameli.fr](https://www.ameli.fr) shows where.
        ! card
        From then on Social Security tells us about your care, and we pay you back.`,
    },
  },
  {
    slug: CARD,
    related: ['fonctionnement-de-la-carte-de-paiement-kivo'],
    fr: {
      title: 'Comment utiliser ma carte de tiers payant ?',
      body: `Montrez-la avec votre carte Vitale : le professionnel est payé directement et vous n’avancez rien.
        ! card
        # Où elle est acceptée
        - Dans toutes les **pharmacies**.
        - Dans la plupart des laboratoires et des centres de radiologie.
        - Chez les opticiens et les dentistes qui le proposent.
        Si le professionnel la refuse, payez-le, puis envoyez-nous la facture. Vos droits sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'How do I use my insurance card?',
      body: `Show it with your carte Vitale: the practitioner is paid directly, and you pay nothing up front.
        ! card
        # Where it’s accepted
        - In every **pharmacy**.
        - In most laboratories and X-ray centres.
        - At opticians and dentists who offer it.
        If a practitioner refuses it, pay them and send us the invoice. Your rights are on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'a-quoi-sert-la-teletransmission',
    related: ['comment-telecharger-un-decompte-sur-le-site-ameli'],
    fr: {
      title: 'À quoi sert la télétransmission ?',
      body: `Grâce à elle, la Sécurité sociale nous envoie vos décomptes. Vous n’avez rien à faire pour être remboursé.
        ! shares
        # Si elle ne marche pas
        - Une **autre mutuelle** est peut-être reliée. Si elle rembourse avant Kivo, ne changez rien. Si son contrat a pris fin, demandez-lui de couper le lien.
        - Votre numéro de Sécurité sociale a peut-être changé : vérifiez-le dans votre profil.
        En attendant, téléchargez vos décomptes sur [ameli.fr](https://www.ameli.fr) et envoyez-les-nous.`,
    },
    en: {
      title: 'What is teletransmission for?',
      body: `Thanks to it, Social Security sends us your statements. You have nothing to do to be paid back.
        ! shares
        # If it doesn’t work
        - **Another insurer** may be linked. If they pay before Kivo, change nothing. If that cover has ended, ask them to cut the link.
        - Your Social Security number may have changed: check it in your profile.
        Until then, download your statements from [ameli.fr](https://www.ameli.fr) and send them to us.`,
    },
  },
  {
    slug: IBAN,
    related: [CERTIFICATES],
    fr: {
      title: 'Comment changer mon IBAN ?',
      body: `Vous le changez dans l’application, et il sert dès le prochain remboursement.
        # En trois étapes
        1. Ouvrez l’onglet **Profil**, puis **Coordonnées bancaires**.
        2. Touchez le compte des remboursements.
        3. Saisissez le nouvel IBAN et enregistrez.
        ! paper
        Si vos cotisations sont prélevées, changez aussi le compte débité, au même endroit. La Sécurité sociale garde le sien : changez-le sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'How do I change my IBAN?',
      body: `You change it in the app, and we use it from the next transfer on.
        # In three steps
        1. Open the **Profile** tab, then **Bank details**.
        2. Tap the account for your reimbursements.
        3. Type the new IBAN and save it.
        ! paper
        If your premiums are debited, change the debited account too, in the same place. Social Security keeps its own: change it on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: CERTIFICATES,
    related: [CARD],
    fr: {
      title: 'Où trouver mes attestations ?',
      body: `Chacune a sa place, selon qui vous la demande.
        # Laquelle vous faut-il ?
        - Pour un **professionnel de santé** : votre carte de tiers payant, dans l’application.
        - Pour votre **prochaine mutuelle** : le certificat de radiation, dans votre profil une fois votre couverture terminée.
        - Pour un **employeur** qui veut savoir qui est couvert : écrivez-nous depuis votre profil, sous Documents utiles.
        - Pour prouver vos **droits à la Sécurité sociale** : l’attestation de droits, sur [ameli.fr](https://www.ameli.fr).
        ! paper`,
    },
    en: {
      title: 'Where are my certificates?',
      body: `Each has its place, depending on who asks you for it.
        # Which one do you need?
        - For a **practitioner**: your insurance card, in the app.
        - For your **next insurer**: the certificate of cancellation, in your profile once your cover has ended.
        - For an **employer** who wants to know who is covered: write to us from your profile, under Useful documents.
        - To prove your **rights with Social Security**: the certificate of entitlement, on [ameli.fr](https://www.ameli.fr).
        ! paper`,
    },
  },
  {
    slug: 'qui-voit-mes-remboursements',
    fr: {
      title: 'Qui voit mes remboursements ?',
      body: `Votre employeur ne les voit **jamais**. La personne titulaire du contrat peut voir ceux de ses proches, sauf s’ils le refusent.
        # Ce que vous pouvez régler
        - Qui, parmi les adultes de votre contrat, voit vos soins.
        - Qui peut modifier votre adresse.
        ! card
        Ces réglages sont dans l’onglet Profil, sous Confidentialité et sécurité. Pour vos droits sur vos données, consultez la [CNIL](https://www.cnil.fr).`,
    },
    en: {
      title: 'Who sees my reimbursements?',
      body: `Your employer **never** does. The contract holder can see those of their relatives, unless they refuse it.
        # What you can set
        - Who among the adults on your plan sees your care.
        - Who may change your address.
        ! card
        You’ll find these settings in the Profile tab, under Privacy and security. The [CNIL](https://www.cnil.fr) explains your rights over your data.`,
    },
  },
]

import type { SampleArticle } from './space'

/**
 * These four slugs are constants because the `related` lists below repeat them; the three other
 * articles are named by no list in this file and carry theirs as literals. Name and slug match by
 * position, so inserting one in the middle of a single side shifts those after it. The links form
 * a small web: reimbursement leads to the prescription and the lenses, the prescription leads back
 * to reimbursement, the lenses lead to the coatings and the prescription, and the coatings lead
 * back to the lenses. sections.ts writes the same four strings out again, so a renamed slug must
 * change in both files.
 */
const [REIMBURSED, PRESCRIPTION, LENSES, EXTRAS] = [
  'eyewear-glasses-reimbursed-by-kivo',
  'eyewear-glasses-prescription',
  'eyewear-lenses',
  'eyewear-lenses-extra',
]

/**
 * Several articles state the same rules, so a change to one has to be carried to the others. The
 * delay of two years is in the reimbursement article and the terms of sale, and olderTree.ts
 * repeats it along with the single year under 16. The validity of a prescription is split by age
 * without gap or overlap: 15 gives 1 year, 16 and 42 give 5, and 43 gives 3. In the sizing article
 * the numbered lines follow the engraved order, so 50-18-140 reads as a lens of 50 mm, a bridge of
 * 18 and an arm of 140; reordering the steps would break the example.
 */
export const eyewearArticles: SampleArticle[] = [
  {
    slug: REIMBURSED,
    related: [PRESCRIPTION, LENSES],
    fr: {
      title: 'Comment mes lunettes sont-elles remboursées ?',
      question: 'Puis-je avoir des lunettes sans rien payer ?',
      body: `Oui, avec les modèles **100 % Santé** que tout opticien doit vous proposer.
        ! glasses
        # Pour les autres modèles
        - Vos garanties fixent un montant pour les verres et la monture ensemble.
        - La monture compte pour **100 € au plus** : c’est la loi.
        - Vous pouvez changer de lunettes tous les deux ans, ou chaque année avant 16 ans.
        Les règles de la Sécurité sociale sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'How are my glasses paid back?',
      question: 'Can I get glasses without paying anything?',
      body: `Yes, with the **100% Santé** models that every optician must offer you.
        ! glasses
        # For other models
        - Your plan sets one amount for the lenses and the frame together.
        - The frame counts for **€100 at most**: that’s the law.
        - You can have new glasses every two years, or every year under the age of 16.
        Social Security’s rules are on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: PRESCRIPTION,
    related: [REIMBURSED],
    fr: {
      title: 'Mon ordonnance de lunettes est-elle encore valable ?',
      body: `Cela dépend de votre âge le jour où elle a été faite.
        # Sa durée
        - **1 an** avant 16 ans.
        - **5 ans** de 16 à 42 ans.
        - **3 ans** à partir de 43 ans.
        ! paper
        Votre médecin peut la raccourcir. Pour trouver un ophtalmologue, consultez l’[annuaire santé](https://annuairesante.ameli.fr).`,
    },
    en: {
      title: 'Is my prescription for glasses still valid?',
      body: `It depends on how old you were on the day it was written.
        # How long it lasts
        - **1 year** under the age of 16.
        - **5 years** from 16 to 42.
        - **3 years** from 43 on.
        ! paper
        Your doctor can make it shorter. To find an eye doctor, see the [health directory](https://annuairesante.ameli.fr).`,
    },
  },
  {
    slug: LENSES,
    related: [EXTRAS, PRESCRIPTION],
    fr: {
      title: 'Quels verres pour mes lunettes ?',
      body: `Votre ordonnance dit ce que vos verres doivent corriger, et donc leur type.
        # Deux types de verres
        - **Unifocaux** : une seule correction, pour voir de loin ou de près.
        - **Progressifs** : plusieurs corrections dans un même verre, souvent après 45 ans.
        ! glasses
        Plus la correction est forte, plus le verre est épais : un verre aminci est alors plus léger. Les tarifs de référence sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Which lenses for my glasses?',
      body: `Your prescription says what your lenses must correct, and so which type you need.
        # Two types of lens
        - **Single vision**: one correction, to see far or near.
        - **Progressive**: several corrections in one lens, often after the age of 45.
        ! glasses
        The stronger the correction, the thicker the lens: a thinned one is then lighter. The reference prices are on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: EXTRAS,
    related: [LENSES],
    fr: {
      title: 'Quels traitements choisir pour mes verres ?',
      body: `Un traitement rend le verre plus confortable ou plus solide.
        ! glasses
        # Les plus courants
        - **Antireflet** : moins de reflets, surtout le soir et devant un écran.
        - **Antirayures** : le verre dure plus longtemps.
        - **Photochromique** : le verre fonce au soleil.
        Les modèles [100 % Santé](https://www.ameli.fr) comprennent déjà les deux premiers.`,
    },
    en: {
      title: 'Which coatings should I choose for my lenses?',
      body: `A coating makes the lens more comfortable or tougher.
        ! glasses
        # The usual ones
        - **Anti-glare**: fewer reflections, above all at night and in front of a screen.
        - **Scratch-resistant**: the lens lasts longer.
        - **Photochromic**: the lens darkens in the sun.
        The [100% Santé](https://www.ameli.fr) models already include the first two.`,
    },
  },
  {
    slug: 'eyewear-frame-sizing',
    fr: {
      title: 'Trouver la bonne taille de monture',
      body: `Trois nombres sont gravés à l’intérieur d’une branche de vos lunettes, par exemple 50-18-140.
        # Ce qu’ils disent
        1. La **largeur d’un verre**, en millimètres.
        2. La largeur du **pont**, entre les deux verres.
        3. La longueur d’une **branche**.
        ! glasses
        Une monture qui porte les mêmes nombres vous ira. Un opticien l’ajuste gratuitement, et l’[annuaire santé](https://annuairesante.ameli.fr) vous aide à en trouver un.`,
    },
    en: {
      title: 'Find the right frame size',
      body: `Three numbers are engraved inside one arm of your glasses, such as 50-18-140.
        # What they say
        1. The **width of a lens**, in millimetres.
        2. The width of the **bridge** between the lenses.
        3. The length of an **arm**.
        ! glasses
        A frame with the same numbers will fit you. An optician adjusts it for free, and the [health directory](https://annuairesante.ameli.fr) helps you find one.`,
    },
  },
  {
    slug: 'eyewear-glasses-beneficiaries',
    related: [REIMBURSED],
    fr: {
      title: 'Acheter des lunettes pour un proche',
      body: `Chaque personne couverte par votre contrat a son propre montant pour ses lunettes.
        # Ce qu’il vous faut
        - L’ordonnance **à son nom**.
        - Sa carte de tiers payant, dans l’application.
        ! card
        Avant l’achat, demandez un devis : vous saurez ce qu’il vous reste à payer. Les droits de chacun à la Sécurité sociale sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Buy glasses for a relative',
      body: `Everybody on your plan has an amount of their own for glasses.
        # What you need
        - A prescription **in their name**.
        - Their insurance card, which is in the app.
        ! card
        Ask for a quote before you buy: you’ll know what is left to pay. What Social Security covers for each of you is on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'eyewear-legal-info',
    fr: {
      title: 'Conditions de vente des lunettes',
      body: `Les verres correcteurs sont des **dispositifs médicaux**, faits pour vous d’après votre ordonnance. Nos opticiens la vérifient avant de les préparer.
        ! glasses
        # Ce que vous payez
        - **Rien** : votre forfait couvre la monture, les verres et la livraison.
        - La commande d’un adulte utilise son forfait pour deux ans.
        # Si vous changez d’avis
        - Vous avez **30 jours** après la livraison, et le retour est offert.
        Vos droits sont sur [service-public.fr](https://www.service-public.fr).`,
    },
    en: {
      title: 'Terms of sale for glasses',
      body: `Corrective lenses are **medical devices**, made for you to your prescription. Our opticians check it before they prepare them.
        ! glasses
        # What you pay
        - **Nothing**: your allowance covers the frame, the lenses and the delivery.
        - An adult’s order uses up their allowance for two years.
        # If you change your mind
        - You have **30 days** after the delivery, and returning them is free.
        Your rights are on [service-public.fr](https://www.service-public.fr).`,
    },
  },
]

/** The emoji that have a picture of their own. Any other is drawn by the system's font. */
export const emoji = `
  😀 😃 😁 🙂 😊 🥰 🤩 🥲 😋 🤗 🤔 😐 😬 😌 😔 😴 😷 🤒 🤕 😵 😵‍💫 🤯 🥳 🧐 😕 🫤 🙁 😮 😢 😞
  😫 😠 🤖 😺 🙈 💌 💖 💓 💕 ❤️‍🔥 ❤️ 🩷 💚 💥 💬 💤
  👋 👌 👉 ☝️ 👍 👎 👏 🙌 🫶 👐 🤝 🙏 ✍️ 💪 🦾 🦿 🦵 🦶 👂 🦻 🧠 🫀 🫁 🦷 🦴 👀 👁️ 👶 🧒 👦
  👧 🧑 👨 👩 🧓 👴 👵 🙅 🤷 🧑‍⚕️ 👨‍⚕️ 👩‍⚕️ 👩‍💻 🤰 💆 🚶 🚶‍♂️ 🏃 🏊 🤸 🧘 🧘‍♀️ 🛌 👤 👥 👣
  🐱 🐣 🐤 🐢 🦠 🌸 🪷 🌻 🌱 🌿 🍀
  🍎 🍒 🫐 🥕 🥪 🥘 🥗 🍼 ☕ 🥢 🍽️
  🌍 🌎 🗺️ 🏠 🏡 🏢 🏥 🏦 🏫 🌅 ♨️ 🚌 🚑 🚕 🚚 🚲 🚨 🚧 ✈️ 🚀 🧳 ⌛ ⏳ ⏰ ⏱️ 🌖 🌙 🌡️ ☀️ ⭐
  🌬️ ☂️ 🔥 💧
  ✨ 🎈 🎉 🎊 🎁 🏆 🎯 🎲 🧩 🧸 🖼️ 🎨
  👓 🕶️ 🩴 👟 👑 💍 📢 🔔 🎶 🎛️ 🎧 📻 📱 📲 📞 🪫 💻 🖥️ 🎬 📷 📸 🔍 🔎 💡 📖 📚 📃 📄 📑 🔖
  🏷️ 🪙 💰 💶 💸 💳 🧾 ✉️ 📧 📨 🗳️ 📝 💼 📁 📅 🗓️ 📈 📊 📋 📍 📎 📏 ✂️ 🗑️ 🔒 🔐 🔑 🛠️ 🛡️ 🔧
  🔩 ⚙️ 🔗 🧰 🧪 🧬 🔬 📡 💉 🩸 💊 🩹 🩼 🩺 🩻 🚪 🛏️ 🛁 🧴 🛒 🪪
  🪡 🪥 💄 🐳 🗣️ 💫 💞 ❤️‍🩹
  ♿ ⚠️ ⛔ 🚫 🚭 🕉️ ⏸️ ♀️ ⁉️ ❓ ❔ ⚕️ ♻️ ✅ ❌ 0️⃣ 1️⃣ 2️⃣ 3️⃣ 4️⃣ 5️⃣ 6️⃣ 7️⃣ 8️⃣ 9️⃣ 🔟 ℹ️ 🆕
`
  .trim()
  .split(/\s+/)

/** Illustrations that are asked for by name, each with the short name of the emoji that stands for it. */
export const illustrations = {
  EmojiconApple: 'red_apple',
  EmojiconBeatingHeart: 'beating_heart',
  EmojiconCheck: 'check_mark_button',
  EmojiconCheckHeart: 'green_heart',
  EmojiconContactLenses: 'eye',
  EmojiconDoc: 'page_facing_up',
  EmojiconDocPile: 'bookmark_tabs',
  EmojiconDocScan: 'mobile_phone_with_arrow',
  EmojiconDocSearch: 'magnifying_glass_tilted_left',
  EmojiconFemale: 'woman',
  EmojiconHospital: 'hospital',
  EmojiconKivoCard: 'credit_card',
  EmojiconMale: 'man',
  EmojiconPaperPlane: 'incoming_envelope',
  EmojiconPhoneTelemed: 'mobile_phone',
  EmojiconQuoteSearch: 'magnifying_glass_tilted_right',
  EmojiconRecommendedDoctor: 'health_worker',
  EmojiconSecu: 'shield',
  EmojiconVitale: 'identification_card',
  TopicBaby: 'baby_bottle',
  TopicBackpain: 'bone',
  TopicDiet: 'green_salad',
  TopicFemaleHealth: 'female_sign',
  TopicPain: 'adhesive_bandage',
  TopicRelationship: 'two_hearts',
  TopicSex: 'cherries',
  TopicSkin: 'lotion_bottle',
  TopicSleep: 'crescent_moon',
  TopicSport: 'running_shoe',
  TopicStress: 'exploding_head',
  TopicWork: 'briefcase',
}

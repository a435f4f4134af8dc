/*
 * Holds the Malay user agreement as a title and one long text. The text comes from sections, which
 * receives the introduction first and then an object with a list of paragraphs under each heading.
 * Layout is left to sections, so the translation contains only wording. Nothing in it is filled in
 * later: figures such as the thirty days' notice are written out in words.
 */
import { sections, type Texts } from '../Texts';

/**
 * The headings run from the game itself through account, fair play, purchases and data to the
 * contact details, and follow the order in which they are written here. A new heading belongs
 * where it should be read, and should not be a bare whole number, since JavaScript lists such keys
 * first. Even a single paragraph needs its list brackets to match the others. The curly quotes
 * around “kami” are ordinary characters and do not end the string. Several paragraphs describe
 * what the game does, such as the guest cookie in the browser and the record of a new player's
 * first steps; a change there calls for a change of this text.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Perjanjian Pengguna',
  loginTipsUI_txt: sections(
    'Selamat datang ke Corvane Strike. Perjanjian ini dibuat antara anda dengan pengendali pelayan permainan tempat anda bermain (“kami”). Perjanjian ini menyatakan apa yang boleh anda harapkan daripada kami, apa yang kami harapkan daripada anda, dan apa yang berlaku kepada data anda. Sila baca sebelum bermain. Dengan menandakan kotak pada skrin log masuk, anda menerimanya.',
    {
      Permainan: [
        'Corvane Strike ialah permainan dalam talian. Anda memerlukan peranti yang mampu menjalankannya dan sambungan ke internet. Caj yang dikenakan oleh penyedia anda untuk sambungan itu ditanggung oleh anda.',
        'Kami memberi anda hak peribadi untuk bermain permainan ini. Hak ini percuma, tidak eksklusif, tidak boleh dipindahkan kepada orang lain, dan tamat bersama-sama perjanjian ini.',
        'Kami terus membangunkan permainan ini. Tahap, pesawat, peralatan, harga dan ganjaran mungkin berubah, dan ciri mungkin ditambah atau dibuang. Kami memastikan perubahan sedemikian adil kepada semua pemain.',
        'Dari semasa ke semasa, pelayan perlu diselenggara. Apabila boleh, kami mengumumkannya lebih awal dalam permainan.',
      ],
      'Akaun Anda': [
        'Anda boleh bermain sebagai tetamu. Akaun tetamu anda disimpan pada peranti anda sahaja: jika anda memadamkan permainan atau datanya, atau kehilangan peranti, tiada sesiapa dapat mengembalikan akaun tetamu.',
        'Untuk memastikan kemajuan anda selamat, pautkan akaun anda dalam tetapan. Selepas itu, anda log masuk dengan nombor telefon dan kata laluan.',
        'Rahsiakan kata laluan anda, dan pilih kata laluan yang tidak anda gunakan di tempat lain. Apa-apa yang dilakukan dengan akaun anda dianggap dilakukan oleh anda, melainkan anda memberitahu kami tepat pada masanya bahawa orang lain telah mendapat akses kepadanya.',
        'Satu akaun dimiliki oleh seorang sahaja. Anda tidak boleh menjual, membeli, menyewakan atau memberikannya kepada orang lain.',
      ],
      'Pemain Muda': [
        'Jika anda belum mencapai umur dewasa di tempat tinggal anda, minta ibu bapa atau penjaga anda membaca perjanjian ini bersama-sama anda. Anda hanya boleh bermain jika mereka bersetuju.',
        'Pembelian oleh kanak-kanak bawah umur memerlukan persetujuan ibu bapa atau penjaga setiap kali. Ibu bapa boleh mematikan atau melindungi pembelian dalam tetapan peranti.',
        'Berehatlah sekali-sekala. Pesawat yang menunggu di hangar tidak rugi apa-apa.',
      ],
      'Bermain dengan Adil': [
        'Mainkan permainan ini tanpa sebarang pengubahsuaian. Program yang bermain untuk anda, mengubah permainan, membaca atau meminda apa yang dihantarnya, atau mempercepatkannya adalah tidak dibenarkan.',
        'Jika anda menemui kecacatan yang memberi anda kelebihan, beritahu kami dan jangan gunakannya. Kami berterima kasih atas setiap laporan.',
        'Nama anda dilihat oleh orang lain dalam carta kedudukan. Nama itu tidak boleh menghina atau mengancam sesiapa, melanggar undang-undang, atau menyamar sebagai orang lain atau sebagai salah seorang daripada kami.',
        'Jika anda melanggar peraturan ini, kami mungkin memberi amaran, menarik balik apa yang diperoleh secara tidak adil, menukar nama anda, atau menyekat akaun anda untuk suatu tempoh. Dalam kes yang serius, atau jika ia berulang, kami mungkin menutup akaun itu selama-lamanya. Kami akan memberitahu anda sebabnya, dan anda boleh meminta kami menyemak semula keputusan itu.',
      ],
      'Emas, Berlian dan Barang Lain': [
        'Emas, berlian, pesawat, peralatan, serpihan dan semua barang lain hanya wujud dalam permainan. Anda berhak menggunakannya di situ. Semua itu bukan wang, dan kami tidak membuat apa-apa bayaran untuknya.',
        'Barang tidak boleh dipindahkan ke akaun atau pelayan lain, dan tidak boleh diperdagangkan di luar permainan.',
        'Kotak mengandungi barang yang dicabut secara rawak. Peluang setiap kotak ditunjukkan di sebelahnya sebelum anda membukanya. Sesetengah kotak menjamin kualiti tertentu selepas beberapa cabutan; bilangan itu juga ditunjukkan.',
      ],
      Pembelian: [
        'Sesetengah barang boleh dibeli dengan wang sebenar. Harga penuh ditunjukkan sebelum anda mengesahkan. Pembelian itu sendiri dikendalikan oleh gedung aplikasi atau perkhidmatan bayaran pilihan anda, tertakluk pada termanya sendiri.',
        'Barang yang telah anda bayar dihantar serta-merta. Jika sesuatu yang telah anda bayar tidak sampai, mulakan semula permainan dengan sambungan yang berfungsi. Jika masih tiada, hantarkan nombor pesanan kepada kami dan kami akan membetulkannya.',
        'Jika undang-undang memberi anda hak untuk menarik diri daripada sesuatu pembelian, hak itu kekal milik anda. Dengan meminta penghantaran serta-merta, anda mungkin kehilangan hak itu sebaik sahaja barang sampai; kami memaklumkan hal ini di tempat yang berkenaan.',
        'Jangan sekali-kali menghantar butiran kad anda kepada sesiapa melalui e-mel atau dalam permainan. Kami tidak memintanya di situ.',
      ],
      'Video dan Pengiklanan': [
        'Sesetengah ganjaran boleh diperoleh dengan menonton video. Anda tidak pernah diwajibkan menontonnya.',
        'Kandungan video ialah tanggungjawab pengiklan. Jika sesuatu video mengganggu anda atau kelihatan menyalahi undang-undang, sila beritahu kami.',
      ],
      'Data Anda': [
        'Untuk menjalankan permainan, kami memproses: nombor akaun anda, nama anda dalam permainan, kemajuan anda, apa yang anda miliki dalam permainan, tetapan anda, bahasa dan jenis peranti anda, serta pengecam peranti.',
        'Jika anda mendaftar, kami juga menyimpan nombor telefon anda dan bentuk terlindung kata laluan anda yang tidak membolehkan kata laluan itu sendiri dibaca.',
        'Jika anda membeli sesuatu, kami menyimpan nombor pesanan dan apa yang dibeli. Kami tidak menyimpan butiran kad anda.',
        'Kami merekodkan langkah pertama pemain baharu, seperti sama ada pertempuran pertama telah dicapai, untuk mengetahui di mana permainan ini sukar difahami.',
        'Pada peranti anda, permainan menyimpan tetapan anda dan fail simpanan yang terlindung, dan dalam pelayar web juga satu kuki yang membolehkan pelayan mengenali anda sebagai tetamu. Semuanya hilang apabila anda memadamkan permainan atau datanya.',
        'Kami menggunakan data ini untuk menjalankan permainan, membantu anda, menghalang penipuan dan memenuhi kewajipan undang-undang kami. Kami tidak menjualnya. Pihak lain hanya menerima apa yang diperlukan untuk tugas mereka, contohnya gedung aplikasi tempat anda membeli.',
        'Kami menyimpan data anda selagi akaun anda wujud. Selepas itu kami memadamkannya, kecuali apa yang diwajibkan oleh undang-undang untuk disimpan, seperti rekod pembelian.',
      ],
      'Hak Anda': [
        'Anda boleh bertanya data apa tentang anda yang kami simpan, meminta data itu dibetulkan, menerima salinannya, atau membantah penggunaannya.',
        'Anda boleh memadamkan akaun anda pada bila-bila masa dalam tetapan. Semua kemajuan dan semua barang kemudiannya hilang selama-lamanya, termasuk yang telah anda bayar.',
        'Anda juga boleh membuat aduan kepada pihak berkuasa perlindungan data di tempat tinggal anda.',
      ],
      'Hak ke atas Permainan': [
        'Permainan ini, gambar, bunyi, teks dan programnya dilindungi oleh hak cipta. Perjanjian ini tidak memindahkan mana-mana hak tersebut kepada anda.',
        'Anda dialu-alukan menunjukkan permainan ini: rakam penerbangan anda, strim dan kongsikan, asalkan anda tidak membayangkan bahawa kami yang memintanya.',
      ],
      'Jika Ada Masalah': [
        'Kami berusaha sebaik mungkin supaya permainan berjalan tanpa kecacatan, tetapi kami tidak dapat menjanjikan bahawa permainan ini sentiasa tersedia atau bebas daripada ralat.',
        'Kami bertanggungjawab sepenuhnya atas kerosakan yang kami sebabkan dengan sengaja atau melalui kecuaian melampau, atas kemudaratan kepada nyawa, tubuh dan kesihatan, dan di mana-mana undang-undang tidak membenarkan had. Selain itu, kami bertanggungjawab hanya atas kewajipan yang tanpanya perjanjian ini tidak bermakna, dan hanya atas kerosakan yang dapat dijangka.',
        'Sesetengah orang mengalami sawan apabila melihat cahaya berkelip. Jika ini pernah berlaku kepada anda, rujuk doktor sebelum bermain, dan berhenti serta-merta jika anda berasa tidak sihat.',
      ],
      'Perubahan dan Penamatan': [
        'Jika kami perlu mengubah perjanjian ini, kami menunjukkan teks baharu kepada anda dalam permainan sebelum ia berkuat kuasa. Jika anda tidak bersetuju, anda boleh menamatkan perjanjian dengan memadamkan akaun anda.',
        'Anda boleh menamatkan perjanjian ini pada bila-bila masa tanpa memberikan sebab. Kami boleh menamatkannya dengan notis tiga puluh hari, contohnya apabila permainan ini ditamatkan. Sehingga itu, anda boleh menggunakan apa yang anda miliki dalam permainan.',
        'Jika sebahagian daripada perjanjian ini didapati tidak sah, bahagian yang lain tetap berkuat kuasa. Undang-undang negara tempat kami berpangkalan terpakai; peraturan yang melindungi anda sebagai pengguna di tempat tinggal anda juga terpakai.',
      ],
      'Hubungi Kami': [
        'Soalan, aduan dan idea dialu-alukan. Alamat kami terdapat di tempat anda memperoleh permainan ini. Sila sertakan nombor yang tertera di bawah nama anda dalam tetapan supaya kami dapat mencari akaun anda.',
        'Semoga langit cerah, pilot.',
      ],
    },
  ),
};

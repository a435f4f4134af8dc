/*
 * Supplies the Indonesian user agreement as a title and a single body text. For the body, sections
 * receives an opening paragraph and then an object that maps each heading to an array of
 * paragraphs. The arrays keep the paragraphs in order and let one be added or removed without
 * touching its neighbours. Both texts end up in the same flat table as the other Indonesian
 * topics, so the two loginTipsUI keys must not be reused elsewhere. The player is addressed as
 * "kamu" here, as in the battle texts.
 */
import { sections, type Texts } from '../Texts';

/**
 * The opening paragraph says that ticking the box on the login screen means consent, so it depends
 * on that box being there. Headings double as object keys: a repeated one is a compile error
 * within this literal, and one with spaces needs quotes, while Akunmu, Pembelian, Datamu and Hakmu
 * do without. Datamu lists what is stored, including the phone number, order numbers, first steps
 * of new players and a browser cookie, so storing something else means extending that list. The
 * contact section likewise relies on the settings showing a number below the player's name.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Perjanjian Pengguna',
  loginTipsUI_txt: sections(
    'Selamat datang di Corvane Strike. Perjanjian ini dibuat antara kamu dan pengelola server game tempat kamu bermain (“kami”). Isinya menjelaskan apa yang dapat kamu harapkan dari kami, apa yang kami harapkan darimu, dan apa yang terjadi dengan datamu. Harap baca sebelum bermain. Dengan mencentang kotak di layar login, kamu menyetujuinya.',
    {
      'Tentang Game': [
        'Corvane Strike adalah game online. Kamu memerlukan perangkat yang mampu menjalankannya dan koneksi internet. Biaya yang dikenakan penyedia internet untuk koneksi itu menjadi tanggunganmu.',
        'Kami memberimu hak pribadi untuk memainkan game ini. Hak tersebut gratis, tidak eksklusif, tidak dapat dialihkan, dan berakhir bersama perjanjian ini.',
        'Kami terus mengembangkan game ini. Level, pesawat, gear, harga, dan hadiah dapat berubah, dan fitur dapat ditambah atau dihapus. Kami menjaga agar perubahan itu adil bagi semua pemain.',
        'Dari waktu ke waktu server perlu menjalani pemeliharaan. Sebisa mungkin kami mengumumkannya terlebih dahulu di dalam game.',
      ],
      Akunmu: [
        'Kamu dapat bermain sebagai tamu. Akun tamu hanya tersimpan di perangkatmu: jika kamu menghapus game atau datanya, atau kehilangan perangkat itu, tidak ada yang dapat memulihkan akun tamu tersebut.',
        'Agar progresmu aman, tautkan akunmu di pengaturan. Setelah itu kamu login dengan nomor HP dan kata sandi.',
        'Rahasiakan kata sandimu, dan pilih kata sandi yang tidak kamu pakai di tempat lain. Apa pun yang dilakukan dengan akunmu dianggap sebagai tindakanmu, kecuali jika kamu memberi tahu kami tepat waktu bahwa orang lain telah menguasainya.',
        'Satu akun dimiliki oleh satu orang. Akun tidak boleh dijual, dibeli, disewakan, atau diberikan kepada orang lain.',
      ],
      'Pemain di Bawah Umur': [
        'Jika kamu belum dewasa menurut hukum di tempat tinggalmu, mintalah orang tua atau walimu membaca perjanjian ini bersamamu. Kamu hanya boleh bermain jika mereka setuju.',
        'Setiap pembelian oleh anak di bawah umur memerlukan izin orang tua atau wali. Orang tua dapat mematikan atau mengunci pembelian di pengaturan perangkat.',
        'Beristirahatlah. Pesawat yang menunggu di hanggar tidak kehilangan apa pun.',
      ],
      'Bermain Jujur': [
        'Mainkan game ini apa adanya. Program yang bermain untukmu, mengubah game, membaca atau mengubah data yang dikirimnya, atau mempercepatnya tidak diperbolehkan.',
        'Jika kamu menemukan kesalahan yang memberimu keuntungan, beri tahu kami dan jangan memanfaatkannya. Kami berterima kasih atas setiap laporan.',
        'Namamu dilihat pemain lain di papan peringkat. Nama itu tidak boleh menghina atau mengancam siapa pun, melanggar hukum, atau mengaku sebagai orang lain atau bagian dari kami.',
        'Jika kamu melanggar aturan ini, kami dapat memperingatkanmu, menarik kembali hasil yang diperoleh secara curang, mengubah namamu, atau memblokir akunmu untuk sementara. Dalam kasus berat, atau jika pelanggaran terulang, kami dapat menutup akun itu secara permanen. Kami memberitahukan alasannya, dan kamu dapat meminta kami meninjau kembali keputusan tersebut.',
      ],
      'Gold, Diamond, dan Barang Lain': [
        'Gold, diamond, pesawat, gear, fragmen, dan semua barang lain hanya ada di dalam game. Kamu berhak menggunakannya di sana. Semua itu bukan uang, dan kami tidak menukarnya dengan uang.',
        'Barang tidak dapat dipindahkan ke akun atau server lain, dan tidak boleh diperjualbelikan di luar game.',
        'Kotak berisi barang yang diundi secara acak. Peluang setiap kotak ditampilkan di sebelahnya sebelum kamu membukanya. Beberapa kotak menjamin kualitas tertentu setelah sejumlah undian; jumlah itu juga ditampilkan.',
      ],
      Pembelian: [
        'Beberapa barang dapat dibeli dengan uang sungguhan. Harga penuh ditampilkan sebelum kamu mengonfirmasi. Pembeliannya sendiri diproses oleh toko aplikasi atau layanan pembayaran yang kamu pilih, sesuai ketentuan mereka.',
        'Barang yang telah kamu bayar langsung dikirimkan. Jika barang yang telah kamu bayar tidak sampai, mulai ulang game dengan koneksi yang lancar. Jika masih belum ada, kirimkan nomor pesanannya kepada kami dan kami akan membereskannya.',
        'Jika hukum memberimu hak untuk membatalkan pembelian, hak itu tetap berlaku. Dengan meminta pengiriman langsung, kamu mungkin kehilangan hak tersebut begitu barangnya tiba; kami memberitahukannya jika hal ini berlaku.',
        'Jangan pernah mengirim data kartumu kepada siapa pun lewat email atau di dalam game. Kami tidak memintanya di sana.',
      ],
      'Video dan Iklan': [
        'Beberapa hadiah bisa didapat dengan menonton video. Kamu tidak pernah diwajibkan menontonnya.',
        'Isi video menjadi tanggung jawab pengiklan. Jika sebuah video mengganggumu atau tampak melanggar hukum, beri tahu kami.',
      ],
      Datamu: [
        'Untuk menjalankan game, kami memproses: nomor akunmu, namamu di dalam game, progresmu, barang milikmu di dalam game, pengaturanmu, bahasa dan jenis perangkatmu, serta pengenal perangkat tersebut.',
        'Jika kamu mendaftar, kami juga menyimpan nomor HP-mu dan kata sandimu dalam bentuk terlindungi sehingga kata sandi aslinya tidak dapat dibaca.',
        'Jika kamu membeli sesuatu, kami menyimpan nomor pesanan dan apa yang dibeli. Kami tidak menyimpan data kartumu.',
        'Kami mencatat langkah pertama pemain baru, misalnya apakah mereka sampai ke laga pertama, untuk mengetahui di mana game ini sulit dipahami.',
        'Di perangkatmu, game menyimpan pengaturanmu dan data simpanan yang terlindungi, dan di browser juga sebuah cookie yang membuat server mengenalimu sebagai tamu. Semuanya hilang saat kamu menghapus game atau datanya.',
        'Kami menggunakan data ini untuk menjalankan game, membantumu, mencegah kecurangan, dan memenuhi kewajiban hukum kami. Kami tidak menjualnya. Pihak lain hanya menerima data yang diperlukan untuk tugasnya, misalnya toko aplikasi tempat kamu membeli.',
        'Kami menyimpan datamu selama akunmu ada. Setelah itu kami menghapusnya, kecuali data yang wajib disimpan menurut hukum, seperti catatan pembelian.',
      ],
      Hakmu: [
        'Kamu dapat menanyakan data apa tentang dirimu yang kami simpan, meminta data itu diperbaiki, menerima salinannya, atau menolak penggunaannya.',
        'Kamu dapat menghapus akunmu kapan saja di pengaturan. Semua progres dan semua barang kemudian hilang selamanya, termasuk yang telah kamu bayar.',
        'Kamu juga dapat mengajukan keluhan kepada otoritas pelindungan data di tempat tinggalmu.',
      ],
      'Hak atas Game': [
        'Game ini beserta gambar, suara, teks, dan programnya dilindungi hak cipta. Perjanjian ini tidak mengalihkan satu pun hak tersebut kepadamu.',
        'Kamu bebas memperlihatkan game ini: rekam penerbanganmu, siarkan, dan bagikan, selama kamu tidak memberi kesan bahwa kami yang memintanya.',
      ],
      'Jika Terjadi Masalah': [
        'Kami berusaha sebaik mungkin agar game berjalan tanpa gangguan, tetapi kami tidak dapat menjanjikan bahwa game selalu tersedia atau bebas dari kesalahan.',
        'Kami bertanggung jawab penuh atas kerugian yang kami sebabkan dengan sengaja atau karena kelalaian berat, atas kerugian terhadap nyawa, tubuh, dan kesehatan, dan di mana pun hukum tidak mengizinkan pembatasan. Selain itu, kami hanya bertanggung jawab atas kewajiban yang tanpanya perjanjian ini tidak bermakna, dan hanya atas kerugian yang dapat diperkirakan.',
        'Sebagian orang mengalami kejang saat melihat cahaya yang berkedip. Jika ini pernah terjadi padamu, tanyakan kepada dokter sebelum bermain, dan segera berhenti jika kamu merasa tidak enak badan.',
      ],
      'Perubahan dan Pengakhiran': [
        'Jika kami perlu mengubah perjanjian ini, kami menampilkan teks barunya di dalam game sebelum berlaku. Jika tidak setuju, kamu dapat mengakhiri perjanjian dengan menghapus akunmu.',
        'Kamu dapat mengakhiri perjanjian ini kapan saja tanpa memberi alasan. Kami dapat mengakhirinya dengan pemberitahuan tiga puluh hari sebelumnya, misalnya ketika game ini ditutup. Sampai saat itu kamu dapat menggunakan barang milikmu di dalam game.',
        'Jika suatu bagian dari perjanjian ini ternyata tidak sah, bagian lainnya tetap berlaku. Hukum negara tempat kami berkedudukan berlaku; aturan yang melindungimu sebagai konsumen di tempat tinggalmu juga berlaku.',
      ],
      'Hubungi Kami': [
        'Pertanyaan, keluhan, dan ide selalu kami terima. Alamat kami tercantum di tempat kamu mendapatkan game ini. Sertakan nomor yang tertera di bawah namamu di pengaturan agar kami dapat menemukan akunmu.',
        'Semoga langitmu selalu cerah, pilot.',
      ],
    },
  ),
};

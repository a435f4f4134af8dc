/*
 * Builds the Indonesian names and descriptions of the skills. A table keyed by numeric skill id,
 * with a name and description pair under each id, goes through skillTexts, and the exported result
 * is what skillTexts makes of it. Numbers stay out of most sentences: {time}, {num} and {power}
 * mark where they belong, so a change of balance needs no new translation.
 */
import { skillTexts } from '../skillTexts';

/**
 * Order within a pair matters: name first, description second. The id ties the text to its skill,
 * so renumbering an entry moves the text to another skill. With num 4, time 5 and power 80, entry
 * 103 promises 4 rockets a second for 5 seconds, each blast worth 80% of the plane's attack, or
 * 400 for an attack of 500. The percent sign is part of the text, so power has to be a percentage
 * and not a fraction. Entry 113 has its count of ten written out as a word, and 5001 and 5007
 * their eight guns; those words must be edited by hand if the counts change.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Tembakan Lindung',
    'Senjata tambahan menembak selama {time} detik. Tiap peluru memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  102: [
    'Jepitan',
    'Dua laser menyala selama {time} detik. Tiap hit memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  103: [
    'Salvo Laut',
    '{num} rudal per detik meluncur selama {time} detik. Tiap ledakan memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  104: [
    'Sulam Jarum',
    'Selama {time} detik jarum menembus segalanya. Tiap jarum memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  107: [
    'Hempasan',
    'Satu gelombang membersihkan langit di depan dan memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  108: [
    'Rombongan Pemburu',
    'Rudal mencari sasaran sendiri selama {time} detik. Tiap rudal memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  109: ['Servis Darurat', 'Langsung memulihkan {power}% HP kamu.'],
  111: [
    'Badai Malam',
    'Badai peluru selama {time} detik. Tiap peluru memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  112: [
    'Laser Panjang',
    'Satu laser menyala selama {time} detik. Tiap hit memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  113: [
    'Lepas Tali',
    'Sepuluh pemburu cari jalan sendiri. Masing-masing memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  114: [
    'Tombak Surya',
    'Laser berat menyala selama {time} detik. Tiap hit memberi damage sebesar {power}% dari serangan pesawat.',
  ],
  115: ['Angin Buritan', 'Selama {time} detik kecepatan tembak senjata utamamu jadi {power}%.'],
  116: [
    'Bentang Sayap',
    'Dua laser menyapu langit selama {time} detik. Tiap hit memberi damage sebesar {power}% dari serangan pesawat.',
  ],

  // Skill equipment.
  5001: ['Pagar Betis', 'Delapan senjata menjaga posisi selama {time} detik.'],
  5002: ['Sapu Bersih', 'Satu ledakan mengenai semua yang ada di layar.'],
  5003: ['Hujan Es', 'Hujan es jatuh ke atas selama {time} detik.'],
  5004: ['Penangkal Petir', 'Selama {time} detik cahaya membakar semua yang ada di depan.'],
  5005: ['Serigala', 'Dua peluncur rudal mencari sasaran sendiri selama {time} detik.'],
  5006: ['Musim Hujan', 'Hujan peluru yang lebar selama {time} detik.'],
  5007: [
    'Cincin Api',
    'Delapan senjata tinggal di belakang selama {time} detik dan menembus apa pun yang datang.',
  ],
  5008: ['Bola Penghancur', 'Selama {time} detik bola berat menggilas semua yang ada di depan.'],
});

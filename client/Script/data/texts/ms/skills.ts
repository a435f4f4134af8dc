/*
 * Supplies the Malay name and description of the plane skills and of the skill equipment, keyed by
 * numeric id. The pairs pass through skillTexts, which turns them into the exported texts when the
 * module loads. The descriptions hold named placeholders instead of figures, so the wording does
 * not depend on the current strength or duration of a skill.
 */
import { skillTexts } from '../skillTexts';

/**
 * Each entry is a pair with the name first and the description second; both are strings, so the
 * compiler cannot notice a swap. With num 4, time 5 and power 80, skill 103 reads as 4 missiles a
 * second for 5 seconds at 80% of the plane's attack. The percent sign is part of the text, so
 * power has to be a percentage such as 80, not a fraction such as 0.8. Counts written as words,
 * such as the ten hunters of 113 or the eight cannons of 5001, do not follow a change of the
 * skill's values.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Tembakan Lindung',
    'Meriam tambahan menembak selama {time} saat. Kerosakan setiap das: {power}% daripada serangan pesawat.',
  ],
  102: [
    'Sepit',
    'Dua pancaran menyala selama {time} saat. Kerosakan setiap hentaman: {power}% daripada serangan pesawat.',
  ],
  103: [
    'Salvo Laut',
    '{num} misil setiap saat naik dari laut selama {time} saat. Kerosakan setiap letupan: {power}% daripada serangan pesawat.',
  ],
  104: [
    'Jarum Halus',
    'Selama {time} saat, jarum menembusi segala-galanya. Kerosakan setiap jarum: {power}% daripada serangan pesawat.',
  ],
  107: [
    'Gelombang Kejut',
    'Satu gelombang menyapu udara di depan. Kerosakan: {power}% daripada serangan pesawat.',
  ],
  108: [
    'Rombongan Pemburu',
    'Misil mencari sasaran sendiri selama {time} saat. Kerosakan setiap misil: {power}% daripada serangan pesawat.',
  ],
  109: ['Baiki Segera', 'Memulihkan {power}% nyawa anda serta-merta.'],
  111: [
    'Ribut Malam',
    'Ribut peluru selama {time} saat. Kerosakan setiap peluru: {power}% daripada serangan pesawat.',
  ],
  112: [
    'Pancaran Panjang',
    'Satu pancaran menyala selama {time} saat. Kerosakan setiap hentaman: {power}% daripada serangan pesawat.',
  ],
  113: [
    'Lepas Bebas',
    'Sepuluh pemburu mencari jalan sendiri. Kerosakan setiap pemburu: {power}% daripada serangan pesawat.',
  ],
  114: [
    'Tombak Suria',
    'Pancaran berat menyala selama {time} saat. Kerosakan setiap hentaman: {power}% daripada serangan pesawat.',
  ],
  115: ['Angin Buritan', 'Selama {time} saat, meriam utama anda menembak pada {power}% kelajuannya.'],
  116: [
    'Kepak Terbuka',
    'Dua pancaran menyapu langit selama {time} saat. Kerosakan setiap hentaman: {power}% daripada serangan pesawat.',
  ],

  // Skill equipment.
  5001: ['Barisan Kawal', 'Lapan meriam mempertahankan posisi selama {time} saat.'],
  5002: ['Sapu Bersih', 'Satu letupan mengenai semua yang ada di skrin.'],
  5003: ['Hujan Batu', 'Hujan batu turun ke atas selama {time} saat.'],
  5004: ['Penangkap Kilat', 'Selama {time} saat, cahaya membakar segala-galanya di depan.'],
  5005: ['Kawanan Serigala', 'Dua pelancar misil mencari sasaran sendiri selama {time} saat.'],
  5006: ['Monsun', 'Hujan peluru yang lebat selama {time} saat.'],
  5007: [
    'Lingkaran Api',
    'Lapan meriam tinggal di belakang selama {time} saat dan menembak tembus apa sahaja yang datang.',
  ],
  5008: ['Bola Peruntuh', 'Selama {time} saat, bola berat bergolek merempuh segala-galanya di depan.'],
});

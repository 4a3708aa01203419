/** Active substances are called alike by what they do: 氨氯地平 and 硝苯地平 both lower the blood pressure. */
export const MEDICINE = new RegExp(
  '(?<![山农])药(?![膳店])|[糖压脂痛疼]片|糖浆|头孢|胰岛素|地平|普利|沙坦|洛尔|他汀|贝特|双胍|格列|[霉链]素|沙星|西林|[康硝]唑|拉唑|洛韦|昔布|洛芬|西泮|唑仑|西汀|舍曲林|西酞' +
    '|法林|氯吡格雷|沙班|匹林|泼尼松|嘌醇|布司他|秋水仙|甲状腺素|鲁肽|环素|膦酸|螺内酯|奥利司他|褪黑素|(?<!雌)激素|抗[生焦抑]',
);

/** Suggested chat messages for other apps that share this code. This app doesn't use them. */
const greetings = ['请问贵公司的付款方式是什么？', '请问贵公司的项目地址在哪里？', '请问您还有其他想要了解的吗？'];

export default greetings;
